/**
 * Times the intro on phone and web: the logo stops growing at 1800 ms, the fade starts at 2500 ms
 * and ends at 3000 ms.
 */
export const START_SCALE = 0.6;
export const GROW_MS = 1800;
export const FADE_AFTER_MS = 2500;
export const FADE_MS = 500;
