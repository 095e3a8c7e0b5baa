/** Marks the button that is the chosen one. A phone's screen reader says "selected". */
export function selectedButton(isSelected: boolean) {
  return { 'aria-selected': isSelected };
}
