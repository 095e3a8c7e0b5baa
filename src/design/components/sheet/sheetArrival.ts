import { createContext } from 'react';

/** Whether the sheet around a component has slid in; true if there is no sheet. */
export const SheetArrivalContext = createContext(true);
