import { createContext } from 'react';

/** False in a sheet that has been closed, and is still sliding out. */
export const SheetOpenContext = createContext(true);
