/**
 * Gives a pressable the role and checked state of a radio button.
 */
export function radioProps(selected: boolean) {
  return { accessibilityRole: 'radio', 'aria-checked': selected } as const;
}
