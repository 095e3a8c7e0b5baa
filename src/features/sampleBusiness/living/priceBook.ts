import { living } from './living';

/** The sale prices that were set since the last reset, by the seller's own item id. */
export const newPrices = living(() => new Map<string, number>());
