import { createContext } from 'react';

/** Whether the sheet around a component stands; true where there is none. */
export const SheetArrivalContext = createContext(true);
