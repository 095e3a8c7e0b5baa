import { createContext } from 'react';

/** True for a button beside others: it gets as high as the one whose title takes two lines. */
export const SharesRowContext = createContext(false);
