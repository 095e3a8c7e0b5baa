/** On a phone, animations run on the UI thread, so that they stay smooth while JavaScript is busy. */
export const animatesNatively = true;
