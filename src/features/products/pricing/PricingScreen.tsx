/*
 * Lays out the pricing page of one item and keeps out users who may not change prices of its kind.
 * Until the access rights are ready, their own waiting state shows; then the item's answer
 * supplies the row for the form and the log. The back button and a save both return towards the
 * detail.
 */
import { Redirect } from 'expo-router';

import { MISSING } from '@/core/format/money';
import { ITEM_KINDS, kindOf } from '@/core/server/itemKinds';
import { useAccess } from '@/core/session/useAccess';
import { Screen, ScreenHeader } from '@/design';
import { NoAnswer, useMoves, useRouteParams } from '@/patterns';

import { ItemAnswer } from '../ItemAnswer';
import { useProductItem } from '../queries';
import { codeOf } from '../rules';
import { PriceLogCard } from './PriceLogCard';
import { PricingFormCard } from './PricingFormCard';
import { PRICING_RULE } from './rules';

const HEIGHTS = [120, 260];

export function PricingScreen() {
  const { id, ...params } = useRouteParams('id', 'kind');
  // The route gives text, and the kind is needed as a key for the rule and the noun.
  const kind = kindOf(params.kind);
  const { ready, can, grants } = useAccess();
  // Hooks must run in the same order at every render, so this one stands before the redirect.
  const item = useProductItem(kind, id);
  const { goBack } = useMoves();
  const detail = { pathname: '/products/[id]', params: { id, kind } } as const;

  // Without the check of `ready`, users with the right could be sent away before their rights are
  // known.
  if (ready && !can(PRICING_RULE[kind])) return <Redirect href={detail} />;

  return (
    <>
      <ScreenHeader
        title={`قیمت‌گذاری ${ITEM_KINDS[kind].noun}`}
        subtitle={item.data ? `${item.data.itemDesc || MISSING} · ${codeOf(item.data)}` : undefined}
        onBack={() => goBack(detail)}
      />
      <Screen testID="screen-pricing" insetTop={false}>
        {!ready ? (
          <NoAnswer read={grants} heights={HEIGHTS} failureText="دریافت دسترسی‌ها انجام نشد." />
        ) : (
          <ItemAnswer kind={kind} item={item} heights={HEIGHTS}>
            {row =>
              row.itemNumber && (
                <>
                  <PricingFormCard row={row} kind={kind} onSaved={() => goBack(detail)} />
                  <PriceLogCard itemNumber={row.itemNumber} />
                </>
              )
            }
          </ItemAnswer>
        )}
      </Screen>
    </>
  );
}
