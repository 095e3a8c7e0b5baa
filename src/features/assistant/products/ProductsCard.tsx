/*
 * Shows the products of an assistant answer under a count of the matches, as a price table if
 * there are price columns and otherwise as a scrolling list of rows. More products are requested
 * in two ways, by the pager or by nearing the end of the list. Both run through one loader, which
 * admits a single request at a time and holds the busy flag and the failure text that the card
 * draws. The loader doesn't receive products: the parent's promise just settles, and the items
 * come from the props.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { arrayOf } from '@/core/server/lists';
import { AppText, useTheme } from '@/design';
import { PillButton } from '@/patterns';

import { AnswerCard } from '../parts/AnswerCard';
import { Notice } from '../parts/Notice';
import type { AssistantProduct, ProductsAnswer } from '../payloads';
import { Pager } from './Pager';
import { PriceTable } from './PriceTable';
import { ProductList } from './ProductList';
import { ProductRowCard } from './ProductRowCard';
import { PRODUCT_COMMANDS } from './quickCommands';

const PAGE_FAILED = 'بارگذاری این صفحه انجام نشد. دوباره تلاش کنید.';
const MORE_FAILED = 'بارگذاری ادامهٔ فهرست انجام نشد. دوباره پایین بکشید.';

interface ProductsCardProps {
  products: ProductsAnswer;
  /** If a callback is undefined, its controls are hidden. */
  onPage?: (page: number) => Promise<void>;
  onLoadMore?: () => Promise<void>;
  onCommand?: (text: string) => void;
  onAddToCart?: (product: AssistantProduct, qty: number) => void;
  cartQtyOf?: (productId: string) => number;
  testID: string;
}

export function ProductsCard({
  products,
  onPage,
  onLoadMore,
  onCommand,
  onAddToCart,
  cartQtyOf,
  testID,
}: ProductsCardProps) {
  const { space } = useTheme();
  const { isBusy, failure, load } = useOneLoadAtATime();
  const { items } = products;
  const page = products.page ?? 1;
  // Without a query the answer counts as one page whatever `pages` says, so neither the pager nor
  // loading on scroll is offered.
  const pages = products.query == null ? 1 : (products.pages ?? 1);
  const priceColumns = arrayOf(products.price_columns);
  // On the last page, such as 4 of 4, this is undefined, and nearing the end of the list then
  // loads nothing.
  const loadNext = page < pages ? onLoadMore : undefined;

  // The empty case has to be tested first, because the list takes its key from `items[0]`.
  return (
    <AnswerCard testID={testID}>
      <AppText variant="heading5">{`${toPersianDigits(products.total_matches ?? items.length)} کالا پیدا کردم`}</AppText>
      {items.length === 0 ? (
        <AppText tone="secondary">کالایی برای نمایش نیست.</AppText>
      ) : priceColumns.length > 0 ? (
        <PriceTable items={items} columns={priceColumns} />
      ) : (
        // The key makes another page start at its top.
        <ProductList
          key={items[0].product_id}
          hasFailed={failure !== ''}
          onNearEnd={() => loadNext && void load(loadNext, MORE_FAILED)}
          testID={`${testID}-list`}
        >
          {items.map(item => (
            <ProductRowCard
              key={item.product_id}
              item={item}
              inCart={cartQtyOf?.(item.product_id) ?? 0}
              onAddToCart={onAddToCart}
            />
          ))}
          {isBusy && loadNext && <Notice text="در حال بارگذاری…" style={styles.centred} />}
        </ProductList>
      )}
      {onPage && pages > 1 && (
        <Pager
          page={page}
          pages={pages}
          disabled={isBusy}
          onPage={next => void load(() => onPage(next), PAGE_FAILED)}
          testID={testID}
        />
      )}
      <Notice text={failure} tone="danger" />
      {onCommand && items.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ gap: space[2] }}
        >
          {PRODUCT_COMMANDS.map(({ label, text, icon }) => (
            <PillButton look="soft" key={label} label={label} icon={icon} onPress={() => onCommand(text)} />
          ))}
        </ScrollView>
      )}
    </AnswerCard>
  );
}

/**
 * One instance serves both the pager and the list, so a page change that is under way also blocks
 * loading on scroll.
 */
function useOneLoadAtATime() {
  const [state, setState] = useState({ isBusy: false, failure: '' });
  // Several scroll events arrive before the card renders again.
  const isLoading = useRef(false);

  // A rejection becomes `failureText`, which is why the callers can drop the returned promise with
  // `void`. A call during another load is dropped, not queued.
  async function load(request: () => Promise<void>, failureText: string) {
    if (isLoading.current) return;
    isLoading.current = true;
    setState({ isBusy: true, failure: '' });
    const failure = await request().then(
      () => '',
      () => failureText,
    );
    // Reached after a rejection too, since both outcomes are handled above; a flag left on would
    // block further loads.
    isLoading.current = false;
    setState({ isBusy: false, failure });
  }

  return { ...state, load };
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
