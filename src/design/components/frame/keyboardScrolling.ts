/** For a scrolling view: by default, the first tap beside a field would close the keyboard and do nothing else. */
export const keyboardScrolling = { keyboardShouldPersistTaps: 'handled' } as const;

/** For a long list: whoever drags it has finished typing. */
export const listScrolling = { ...keyboardScrolling, keyboardDismissMode: 'on-drag' } as const;
