import { AppState, Keyboard, TextInput } from 'react-native';

/** A keyboard that only passes from one field to the next is there again by then. */
const RETURN_MS = 100;

/** For the outermost view of a window: a tap that nothing in it takes closes the keyboard. */
export const closesKeyboard = {
  onStartShouldSetResponder: () => Keyboard.isVisible(),
  onResponderRelease: () => Keyboard.dismiss(),
};

/**
 * Android's back closes the keyboard and would leave its field focused, with what was typed unsent. Going to another app
 * closes it as well, but leaves nothing.
 */
export function leaveFieldsWithKeyboard(): () => void {
  const hiding = Keyboard.addListener('keyboardDidHide', () => {
    const field = TextInput.State.currentlyFocusedInput();
    setTimeout(() => {
      if (!Keyboard.isVisible() && AppState.currentState === 'active') TextInput.State.blurTextInput(field);
    }, RETURN_MS);
  });
  return () => hiding.remove();
}
