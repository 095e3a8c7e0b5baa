import { Redirect, useLocalSearchParams } from 'expo-router';

import { MISSING } from '@/core/money';
import { useAccess } from '@/core/useAccess';
import { Screen, ScreenHeader } from '@/design';

import { ItemAnswer } from '../ItemAnswer';
import { useProductItem } from '../queries';
import { codeOf, inSentence, kindOf, NOUN } from '../rules';
import { useMoves } from '../useMoves';
import { PriceLogCard } from './PriceLogCard';
import { PricingFormCard } from './PricingFormCard';
import { formOf, PRICING_RULE } from './rules';

export function PricingScreen() {
  const { id, ...params } = useLocalSearchParams<{ id: string; kind?: string }>();
  const kind = kindOf(params.kind);
  const { ready, can } = useAccess();
  const item = useProductItem(kind, id);
  const { goBack } = useMoves();
  const detail = { pathname: '/products/[id]', params: { id, kind } } as const;

  if (ready && !can(PRICING_RULE[kind])) return <Redirect href={detail} />;

  return (
    <>
      <ScreenHeader
        title={`قیمت‌گذاری ${NOUN[kind]}`}
        subtitle={
          item.data ? `${item.data.itemDesc || MISSING} · ${inSentence(codeOf(item.data))}` : undefined
        }
        onBack={() => goBack(detail)}
      />
      <Screen testID="screen-pricing" insetTop={false}>
        <ItemAnswer kind={kind} item={item} heights={[120, 260]} isReady={ready}>
          {row =>
            row.itemNumber && (
              <>
                <PricingFormCard
                  // Other values from the server begin a new form.
                  key={JSON.stringify(formOf(row))}
                  row={row}
                  kind={kind}
                  onSaved={() => goBack(detail)}
                />
                <PriceLogCard itemNumber={row.itemNumber} />
              </>
            )
          }
        </ItemAnswer>
      </Screen>
    </>
  );
}
