/** On the phone, opacity and offset move on the UI thread, smoothly while the app's logic is busy. */
export const animatesNatively = true;
