/** For a scrolling view. By default, the first tap beside a field would only close the keyboard. */
export const keyboardScrolling = { keyboardShouldPersistTaps: 'handled' } as const;

/** For a long list: dragging it closes the keyboard. */
export const listScrolling = { ...keyboardScrolling, keyboardDismissMode: 'on-drag' } as const;
