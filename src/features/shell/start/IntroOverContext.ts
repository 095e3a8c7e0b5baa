import { createContext } from 'react';

/** False while the intro covers the first screen; a sheet would open over it. */
export const IntroOverContext = createContext(true);
