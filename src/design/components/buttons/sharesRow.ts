import { createContext } from 'react';

/** True for a button that stands beside others: it grows as high as the one whose title takes two lines. */
export const SharesRowContext = createContext(false);
