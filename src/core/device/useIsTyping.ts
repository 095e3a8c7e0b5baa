import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether an on-screen keyboard takes room from the screen; one that floats over it takes none. */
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
