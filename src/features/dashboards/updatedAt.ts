import { createContext } from 'react';

/** When the shown dashboard was loaded, in epoch milliseconds. */
export const HomeUpdatedAtContext = createContext<number | null>(null);
