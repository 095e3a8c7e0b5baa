/*
 * Is the screen for one product or service: it reads the kind and id from the route, loads the
 * item and leaves the states of the read to ItemAnswer. The header stands outside that, so the way
 * back remains while loading and after a failure.
 */
import { ITEM_KINDS, kindOf } from '@/core/server/itemKinds';
import { Screen, ScreenHeader } from '@/design';
import { useMoves, usePullToRefresh, useRouteParams } from '@/patterns';

import { ItemAnswer } from '../ItemAnswer';
import { useProductItem } from '../queries';
import { codeOf } from '../rules';
import { ProductDetail } from './ProductDetail';

export function ProductDetailScreen() {
  // `kind` stays in `params` as raw route text; kindOf turns it into a kind that can index
  // ITEM_KINDS.
  const { id, ...params } = useRouteParams('id', 'kind');
  const kind = kindOf(params.kind);
  const noun = ITEM_KINDS[kind].noun;
  const item = useProductItem(kind, id);
  // Pulling down refreshes the same query that the header and the body read.
  const pull = usePullToRefresh(item);
  const { goBack } = useMoves();

  return (
    <>
      <ScreenHeader
        title={item.data?.itemDesc || `جزئیات ${noun}`}
        subtitle={item.data ? `کد ${noun}: ${codeOf(item.data)}` : undefined}
        onBack={() => goBack('/products')}
      />
      <Screen testID="screen-product-detail" insetTop={false} {...pull}>
        <ItemAnswer
          kind={kind}
          item={item}
          heights={[140, 200]}
          notFoundHint="ممکن است حذف شده یا به کسب‌وکار دیگری تعلق داشته باشد."
        >
          {row => <ProductDetail row={row} id={id} kind={kind} />}
        </ItemAnswer>
      </Screen>
    </>
  );
}
