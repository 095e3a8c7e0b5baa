/** In a browser only tabs and options can be selected; a button is pressed. */
export function selectedButton(isSelected: boolean) {
  return { 'aria-pressed': isSelected };
}
