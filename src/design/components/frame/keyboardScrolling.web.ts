/** In a browser, keys scroll only what can take the focus. */
export const keyboardScrolling = { tabIndex: 0 };

/** Here every scrolling would count as a drag, and a row that grows would end the typing in the next. */
export const listScrolling = keyboardScrolling;
