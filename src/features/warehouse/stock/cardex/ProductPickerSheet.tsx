/*
 * Puts the product list into a search picker and translates the state of the read into options, a
 * loading state or an error with a retry.
 */
import { useState } from 'react';

import type { Read } from '@/core/server/read';
import { SearchPicker } from '@/design';

import type { ProductOption } from './products';

/**
 * Shared by all renders, so the picker gets the same reference while there is no data.
 */
const NO_OPTIONS: ProductOption[] = [];

interface ProductPickerSheetProps {
  visible: boolean;
  products: Read<ProductOption[]>;
  selectedValue: string | undefined;
  firstSearch: string;
  onSelect: (option: ProductOption) => void;
  onClose: () => void;
}

/** Has the search text as its own state, so that typing doesn't render the screen below again. */
export function ProductPickerSheet({ products, firstSearch, ...picker }: ProductPickerSheetProps) {
  // Undefined until the user types, and `firstSearch` shows until then. A field that the user
  // empties is '', which `??` keeps, so the first text doesn't come back.
  const [search, setSearch] = useState<string>();
  // A paused read counts as failed, or the picker would show loading while no request runs. Data
  // that has already arrived outweighs both.
  const hasFailed = !products.data && (products.error !== null || products.isPaused);

  return (
    <SearchPicker
      {...picker}
      title="انتخاب کالا"
      placeholder="کد، نام، برند یا تامین کننده"
      emptyTitle="کالایی پیدا نشد"
      options={products.data ?? NO_OPTIONS}
      loading={!products.data && !hasFailed}
      error={hasFailed}
      onRetry={() => void products.refetch()}
      query={search ?? firstSearch}
      onQueryChange={setSearch}
      testID="sheet-cardex-product"
    />
  );
}
