/** A browser has no separate UI thread for animations. */
export const animatesNatively = false;
