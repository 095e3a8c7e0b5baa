import { Card, StatusHistory } from '@/design';

import { CardAnswer } from '../CardAnswer';
import { usePriceLog } from '../queries';
import { entryOf } from './priceLog';

const FIRST_SHOWN = 5;

export function PriceLogCard({ itemNumber }: { itemNumber: string }) {
  const log = usePriceLog(itemNumber);
  return (
    <Card
      testID="card-price-log"
      title="تاریخچه تغییر قیمت"
      isEmpty={log.isSuccess && log.data.list.length === 0}
      emptyMessage="برای این مورد هنوز تغییر قیمتی ثبت نشده است."
    >
      <CardAnswer read={log} height={120} failureSentence="دریافت تاریخچه قیمت انجام نشد.">
        {({ list }) => (
          <StatusHistory
            testID="price-log"
            entries={list.map(entryOf)}
            limit={FIRST_SHOWN}
            showCount={false}
          />
        )}
      </CardAnswer>
    </Card>
  );
}
