/** For a button that stays pressed: a phone speaks it as selected, a browser as pressed. */
export function pressedState(isPressed: boolean) {
  return { accessibilityState: { selected: isPressed }, 'aria-pressed': isPressed };
}
