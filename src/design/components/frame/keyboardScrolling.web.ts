/** In a browser, the arrow keys only scroll an element that can have the focus. */
export const keyboardScrolling = { tabIndex: 0 };

/** In a browser, any scrolling counts as a drag: a row that grows would take the focus from the next field. */
export const listScrolling = keyboardScrolling;
