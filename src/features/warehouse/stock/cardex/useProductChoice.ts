import { useState } from 'react';

import { type CardexMode, matchProductAcrossModes, type ProductOption } from './products';
import { useCardexProducts } from './queries';

interface ProductChoice {
  mode: CardexMode;
  product: ProductOption | null;
  /** The item chosen in the other mode, until it is looked up in this mode's list. */
  waiting: ProductOption | null;
  /** The open picker, with the first text of its search field; null if it is closed. */
  picker: { search: string } | null;
}

const NOTHING = { product: null, waiting: null, picker: null };

/** The chosen mode and item. When the mode changes, the item is looked up in the new mode's list. */
export function useProductChoice() {
  const [choice, setChoice] = useState<ProductChoice>({ mode: 'aggregate', ...NOTHING });
  const { mode, product, waiting, picker } = choice;
  const products = useCardexProducts(mode === 'aggregate', !!(picker || waiting));

  if (waiting && !products.isFetching) {
    if (products.isError) {
      setChoice({ ...choice, waiting: null });
    } else if (products.data) {
      const { match, search } = matchProductAcrossModes(waiting, products.data);
      setChoice({ mode, product: match, waiting: null, picker: match ? picker : { search } });
    }
  }

  return {
    mode,
    product,
    picker,
    products,
    changeMode: (next: CardexMode) =>
      setChoice(last => (next === last.mode ? last : { ...NOTHING, mode: next, waiting: last.product })),
    choose: (option: ProductOption) => setChoice(last => ({ ...last, ...NOTHING, product: option })),
    openPicker: () => setChoice(last => ({ ...last, picker: { search: '' } })),
    closePicker: () => setChoice(last => ({ ...last, picker: null })),
  };
}
