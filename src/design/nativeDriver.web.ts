/** A browser has no UI thread to hand an animation to. */
export const animatesNatively = false;
