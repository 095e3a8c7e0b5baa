import { StyleSheet, View } from 'react-native';

import { formatCode, MISSING } from '@/core/format/money';
import { AppText, Badge, useTheme } from '@/design';

import { LocationTable } from './LocationTable';
import { Code, ListCard } from '../../../kit';
import { type AllocationRow, editLabel, statusBadge } from '../rules';

interface AllocateCardProps {
  row: AllocationRow;
  onPress: () => void;
  onMore: () => void;
}

export function AllocateCard({ row, ...presses }: AllocateCardProps) {
  const { space } = useTheme();
  const code = formatCode(row.partNumber);

  return (
    <ListCard
      {...presses}
      label={`${editLabel(row)} کالای ${code}`}
      moreLabel={`عملیات کالای ${code}`}
      testID={`allocate-item-${row.ownerMarketSourceBaseItemId}`}
    >
      <View style={[styles.head, { gap: space[2] }]}>
        <Code selectable numberOfLines={1} style={styles.code}>
          {code}
        </Code>
        <Badge {...statusBadge(row)} />
      </View>
      <AppText numberOfLines={2}>{row.ownerMarketSourceBaseItemName || MISSING}</AppText>
      <LocationTable location={row.omsbiLocation} />
    </ListCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  code: { flexShrink: 1 },
});
