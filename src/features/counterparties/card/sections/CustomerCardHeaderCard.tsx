/*
 * Draws the top card with the title, an optional city badge and two facts over a gradient. The
 * title joins the code and the name, and the facts are the national identifier and the print date.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, Badge, GradientFill, useTheme } from '@/design';

import { textOf } from '../display';
import { InfoRow } from '../parts/InfoRow';
import type { CardHeader } from '../records';

interface CustomerCardHeaderCardProps {
  name: string;
  header: CardHeader;
  isPending: boolean;
}

export function CustomerCardHeaderCard({ name, header, isPending }: CustomerCardHeaderCardProps) {
  const { color, component, space } = useTheme();
  // An empty string stands for "no code", and the title is then the name alone. Otherwise the code
  // comes first, as in "1204 - name". The test is against '' rather than for truthiness, so a
  // numeric 0 would still be shown.
  const code = header.detailCodeStr ?? header.detailCode ?? '';
  // The row counts as pending only while neither field has a value, so an identifier that is
  // already known isn't hidden during loading.
  const nationalId = header.nationalId ?? header.nationalCode;

  return (
    <View
      testID="customer-card-header"
      style={[
        styles.card,
        {
          gap: space[3],
          padding: space[4],
          borderRadius: component.cardRadius,
          borderColor: color.borderSubtle,
        },
      ]}
    >
      <GradientFill from={color.accentSubtle} to={color.bgSurface} />
      <View style={[styles.row, { gap: space[2] }]}>
        <AppText
          testID="customer-card-title"
          variant="heading4"
          numberOfLines={2}
          accessibilityRole="header"
          style={styles.title}
        >
          {code === '' ? name : `${textOf(code)} - ${name}`}
        </AppText>
        {!!header.city && <Badge testID="customer-card-city" label={textOf(header.city)} />}
      </View>
      <View style={[styles.facts, { columnGap: space[4], rowGap: space[1] }]}>
        <View style={styles.fact}>
          <InfoRow label="شناسه ملی" value={textOf(nationalId)} isPending={isPending && !nationalId} />
        </View>
        <View style={styles.fact}>
          <InfoRow label="آخرین به‌روزرسانی" value={textOf(header.printDateStr)} />
        </View>
      </View>
    </View>
  );
}

/**
 * The hidden overflow clips the gradient to the rounded corners. Two facts fit on one line from a
 * width of 380 plus the column gap; below that the second wraps, and each grows to fill its line.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  title: { flex: 1 },
  // The facts are side by side if there is room for both.
  facts: { flexDirection: 'row', flexWrap: 'wrap' },
  fact: { flexGrow: 1, flexBasis: 190 },
});
