/** In a browser, only tabs and options can be "selected". A button has to be "pressed". */
export function selectedButton(isSelected: boolean) {
  return { 'aria-pressed': isSelected };
}
