import { Keyboard } from 'react-native';

/** Long enough for a keyboard that only passes from one field to the next to be there again. */
const RETURN_MS = 200;

/** For the outermost view of a window: a tap that nothing in it takes closes the keyboard. */
export const closesKeyboard = {
  onStartShouldSetResponder: () => Keyboard.isVisible(),
  onResponderRelease: () => Keyboard.dismiss(),
};

/** Android's back closes the keyboard and would leave its field focused, with what was typed unsent. */
export function leaveFieldsWithKeyboard(): () => void {
  const hiding = Keyboard.addListener('keyboardDidHide', () =>
    setTimeout(() => Keyboard.isVisible() || Keyboard.dismiss(), RETURN_MS),
  );
  return () => hiding.remove();
}
