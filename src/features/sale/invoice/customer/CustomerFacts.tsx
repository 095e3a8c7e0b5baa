/*
 * Lays out a customer's address, registration time and mobile number side by side as small metrics
 * of at most two lines. The texts are prepared by the customer rules, and an empty address shows
 * the mark for missing values.
 */
import { StyleSheet } from 'react-native';

import { isolateCode } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { useTheme } from '@/design';
import { Row } from '@/patterns';

import { Metric } from '../../parts/Metric';
import type { OrderHeader } from '../../records';
import { groupedMobile, registrationTime } from './rules';

export function CustomerFacts({ header }: { header: OrderHeader }) {
  const { color, space } = useTheme();
  // The border is on the logical start side, so it stays between a metric and the one before it in
  // a right-to-left layout too.
  const rule = { borderStartWidth: 1, borderStartColor: color.borderSubtle, paddingStart: space[2] };
  return (
    <Row gap={1} style={styles.row}>
      <Metric
        icon="map-marker-outline"
        label="آدرس"
        value={header.address || MISSING}
        size="small"
        lines={2}
        style={styles.address}
      />
      <Metric
        icon="calendar-blank-outline"
        label="تاریخ ثبت"
        value={registrationTime(header.insertDate)}
        size="small"
        lines={2}
        style={[styles.date, rule]}
      />
      <Metric
        icon="cellphone"
        label="موبایل"
        value={isolateCode(groupedMobile(header.tel))}
        size="small"
        lines={2}
        style={[styles.mobile, rule]}
      />
    </Row>
  );
}

/**
 * The shares add up to 3.85, so the date, which also holds the time, gets about 42 % of the width
 * left by the gaps.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'stretch' },
  address: { flex: 1 },
  date: { flex: 1.6 },
  mobile: { flex: 1.25 },
});
