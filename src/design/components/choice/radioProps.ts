/** Browsers read a radio's state from `checked`, phones from `selected`. */
export function radioProps(selected: boolean) {
  return { accessibilityRole: 'radio', 'aria-checked': selected, 'aria-selected': selected } as const;
}
