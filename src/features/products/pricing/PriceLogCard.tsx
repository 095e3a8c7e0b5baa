/*
 * Loads the price log of one item and shows it as a history, limited to a few entries at first.
 */
import { Card, StatusHistory } from '@/design';
import { Answer } from '@/patterns';

import { usePriceLog } from '../queries';
import { entryOf } from './priceLog';

const FIRST_SHOWN = 5;

export function PriceLogCard({ itemNumber }: { itemNumber: string }) {
  // The card counts as empty only after a successful answer, so that waiting and failure reach
  // `Answer` instead of the empty message.
  const log = usePriceLog(itemNumber);
  return (
    <Card
      testID="card-price-log"
      title="تاریخچه تغییر قیمت"
      isEmpty={log.isSuccess && log.data.list.length === 0}
      emptyMessage="برای این مورد هنوز تغییر قیمتی ثبت نشده است."
    >
      <Answer read={log} heights={[120]} failureText="دریافت تاریخچه قیمت انجام نشد.">
        {({ list }) => (
          <StatusHistory
            testID="price-log"
            entries={list.map(entryOf)}
            limit={FIRST_SHOWN}
            showCount={false}
          />
        )}
      </Answer>
    </Card>
  );
}
