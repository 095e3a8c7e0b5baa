/*
 * Fetches the movements for one query and hands them to the list in the order in which they
 * arrive, with the product, the warehouse and a count above them.
 */
import { View } from 'react-native';

import { rightToLeft } from '@/core/format/digits';
import { AppText, EmptyState } from '@/design';
import { CountLine, RowList } from '@/patterns';

import { CardexRowCard } from './CardexRowCard';
import { useCardexRows } from './queries';
import type { CardexQuery } from './rules';

interface CardexRowsProps {
  query: CardexQuery;
  heading: string;
  /** Undefined if no dates are set. */
  onClearDates?: () => void;
}

/**
 * Expects a complete query: mounting this component is what sends the request, and nothing here
 * holds it back.
 */
export function CardexRows({ query, heading, onClearDates }: CardexRowsProps) {
  const movements = useCardexRows(query);
  // The empty array stands both for no answer yet and for an answer without movements. The header
  // tells them apart by testing `movements.data`, so it is absent until there is an answer, and
  // the count is left out at zero.
  const rows = movements.data ?? [];

  return (
    <RowList
      read={movements}
      rows={rows}
      keyOf={() => null}
      renderRow={row => <CardexRowCard row={row} />}
      header={
        movements.data && (
          <View>
            <AppText variant="label" tone="secondary" numberOfLines={2}>
              {rightToLeft(heading)}
            </AppText>
            <CountLine
              text={rows.length > 0 ? `${rows.length} عملیات` : undefined}
              onClear={onClearDates}
              testID="cardex-count"
            />
          </View>
        )
      }
      empty={
        <EmptyState
          title="عملیاتی ثبت نشده است"
          description="برای این کالا در این انبار و بازه عملیاتی ثبت نشده است."
          testID="cardex-empty"
        />
      }
      heights={[104, 104, 104, 104]}
      failureText="دریافت کاردکس با خطا مواجه شد."
      canRetryForbidden
      errorTestID="cardex-error"
      scrollTopTestID="cardex-scroll-top"
      testID="cardex-list"
    />
  );
}
