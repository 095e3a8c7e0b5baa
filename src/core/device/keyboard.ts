import { AppState, Keyboard, TextInput } from 'react-native';

/** If the keyboard only moves from one field to the next, it is back after this time. */
const RETURN_MS = 100;

/** For the outermost view of a window: a tap that nothing else handles closes the keyboard. */
export const closesKeyboard = {
  onStartShouldSetResponder: () => Keyboard.isVisible(),
  onResponderRelease: () => Keyboard.dismiss(),
};

/**
 * Takes the focus from a field when Android's back button closes the keyboard: otherwise, the typed text wouldn't be
 * sent. Switching to another app closes the keyboard, too, but the field keeps its focus.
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
