import { createContext } from 'react';

/** False while the intro covers the first screen. A sheet would open in front of the intro. */
export const IntroOverContext = createContext(true);
