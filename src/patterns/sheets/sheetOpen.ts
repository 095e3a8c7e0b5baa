import { createContext } from 'react';

/** False inside a sheet that has been closed and is only sliding out. */
export const SheetOpenContext = createContext(true);
