import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether an on-screen keyboard takes space from the screen. A floating keyboard doesn't. */
export function useIsTyping(): boolean {
  const [isTyping, setIsTyping] = useState(false);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', event =>
      setIsTyping(event.endCoordinates.height > 0),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setIsTyping(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isTyping;
}
