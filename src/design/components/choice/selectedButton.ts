/** Marks the chosen button. A phone's screen reader says "selected". */
export function selectedButton(isSelected: boolean) {
  return { 'aria-selected': isSelected };
}
