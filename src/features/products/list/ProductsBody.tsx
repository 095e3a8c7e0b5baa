/*
 * Chooses between a failure message, placeholders and the product list, according to the state of
 * the read.
 */
import { useReadError } from '@/core/useReadError';
import { Skeleton } from '@/design';

import type { PriceViewQuery } from '../priceView';
import type { useProductList } from '../queries';
import { ReadFailure } from '../ReadFailure';
import { NOUN } from '../rules';
import { ProductList } from './ProductList';

export interface ProductsBodyProps {
  query: PriceViewQuery;
  products: ReturnType<typeof useProductList>;
  onClearFilters: () => void;
}

/** The list, or what stands for it until it has its first rows. */
export function ProductsBody(props: ProductsBodyProps) {
  const { query, products } = props;
  const readError = useReadError(products);

  // A failure replaces the list only when there is no data. If rows are already loaded, a later
  // error leaves them on screen and control goes on to ProductList.
  if (readError && !products.data) {
    return (
      <ReadFailure
        error={readError}
        sentence={`دریافت فهرست ${NOUN[query.kind]} با خطا مواجه شد.`}
        read={products}
      />
    );
  }
  if (products.isPending) return [1, 2, 3, 4].map(place => <Skeleton key={place} height={128} />);
  return <ProductList {...props} />;
}
