/** In a browser, keys scroll only what can take the focus. */
export const keyboardScrolling = { tabIndex: 0 };
