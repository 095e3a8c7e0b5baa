import { useLocalSearchParams } from 'expo-router';

import { Screen, ScreenHeader } from '@/design';

import { ItemAnswer } from '../ItemAnswer';
import { useProductItem } from '../queries';
import { codeOf, inSentence, kindOf, NOUN } from '../rules';
import { useMoves } from '../useMoves';
import { ProductDetail } from './ProductDetail';

export function ProductDetailScreen() {
  const { id, ...params } = useLocalSearchParams<{ id: string; kind?: string }>();
  const kind = kindOf(params.kind);
  const noun = NOUN[kind];
  const item = useProductItem(kind, id);
  const { goBack } = useMoves();

  return (
    <>
      <ScreenHeader
        title={item.data?.itemDesc || `جزئیات ${noun}`}
        subtitle={item.data ? `کد ${noun}: ${inSentence(codeOf(item.data))}` : undefined}
        onBack={() => goBack('/products')}
      />
      <Screen
        testID="screen-product-detail"
        insetTop={false}
        refreshing={item.isRefetching}
        onRefresh={() => void item.refetch()}
      >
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
