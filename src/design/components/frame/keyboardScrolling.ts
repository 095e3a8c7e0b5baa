/** For a scrolling view. A phone's screen reader and keyboard scroll it without it. */
export const keyboardScrolling = {};
