/*
 * Shows the waiting queues in one card: three totals over the queues, then a row for each queue in
 * the order received.
 */
import { StyleSheet, View } from 'react-native';

import { Card, useTheme } from '@/design';

import { QueueRow } from './QueueRow';
import { type ExecutiveDashboardData, latinTerm, queueTotals } from './rules';
import { Total } from './Total';

export function QueuesWidget({ data: { queues } }: { data: ExecutiveDashboardData }) {
  const { space } = useTheme();
  // A queue with 10 open orders, 25 percent late and status 2 adds 3 to `over` (2.5 rounded), 7 to
  // `within` and 10 to `attention`. The first two add up to the open orders; the third overlaps
  // them, as it takes whole queues whose status isn't 1.
  const { within, over, attention } = queueTotals(queues);
  return (
    <Card
      testID="widget-queues"
      title="گلوگاه‌ها و صف‌های در انتظار"
      subtitle="موارد منتظر پردازش و وضعیت رعایت SLA"
      live
      isEmpty={queues.length === 0}
    >
      <View style={[styles.row, { gap: space[2] }]}>
        <Total
          testID="queues-within"
          label="مطلوب"
          value={within}
          tone="success"
          icon="check-circle-outline"
        />
        <Total
          testID="queues-over"
          label={`خارج از ${latinTerm('SLA')}`}
          value={over}
          tone="neutral"
          icon="clock-outline"
        />
        <Total
          testID="queues-attention"
          label="نیاز به توجه"
          value={attention}
          tone="danger"
          icon="alert-circle-outline"
        />
      </View>
      {queues.map(queue => (
        <QueueRow key={queue.key} queue={queue} />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
