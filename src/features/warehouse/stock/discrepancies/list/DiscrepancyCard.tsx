import { StyleSheet, View } from 'react-native';

import { AppText, Badge, useTheme } from '@/design';

import { ListCard } from '../../../kit';
import { Figure } from '../Figure';
import { type DiscrepancyMaster, formatQty, kindText, recordedText } from '../rules';

interface DiscrepancyCardProps {
  row: DiscrepancyMaster;
  onPress: () => void;
  onMore: () => void;
}

export function DiscrepancyCard({ row, ...presses }: DiscrepancyCardProps) {
  const { space } = useTheme();
  const kind = kindText(row);

  return (
    <ListCard
      {...presses}
      label={`جزئیات مغایرت ${kind}`}
      moreLabel={`عملیات مغایرت ${kind}`}
      testID={`discrepancy-${row.discrepancyId}`}
    >
      <View style={[styles.head, { gap: space[2] }]}>
        <AppText variant="heading5">{kind}</AppText>
        {!!row.discrepancyStatusDesc && <Badge label={row.discrepancyStatusDesc} tone="warning" />}
      </View>
      <View style={styles.figures}>
        <Figure label="تعداد ردیف" text={formatQty(row.detailCount)} />
        <Figure
          label="در انتظار تصمیم"
          text={formatQty(row.pendingDetailCount)}
          tone={row.pendingDetailCount ? 'warning' : 'neutral'}
        />
      </View>
      {!!row.insertDate && (
        <AppText variant="caption" tone="muted">
          {`تاریخ ثبت: ${recordedText(row)}`}
        </AppText>
      )}
    </ListCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  figures: { flexDirection: 'row', flexWrap: 'wrap' },
});
