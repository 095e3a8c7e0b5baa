/*
 * Follows the keyboard's show and hide events for as long as the component is mounted.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether the on-screen keyboard is open. */
export function useIsTyping(): boolean {
  // Starts as false, so a keyboard that is already open counts only from its next event.
  const [isTyping, setIsTyping] = useState(false);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setIsTyping(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setIsTyping(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isTyping;
}
