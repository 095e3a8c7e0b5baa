import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet, View } from 'react-native';

import { formatCode, MISSING } from '@/core/format/money';
import { AppText, Badge, useTheme } from '@/design';
import { cardSurface } from '@/design/components/frame/cardSurface';

import { Code } from '../../../kit';
import { Figure } from '../Figure';
import { differenceTone, type DiscrepancyRow, formatQty } from '../rules';

export function DetailRowCard({ row, onPress }: { row: DiscrepancyRow; onPress: () => void }) {
  const theme = useTheme();
  const { color, iconSize, space } = theme;
  const { isDecided, reasonDesc, reasonDescription } = row;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${isDecided ? 'مشاهده مغایرت' : 'بررسی مغایرت'} ${row.partNumber}`}
      onPress={onPress}
      testID={`discrepancy-row-${row.discrepancyDetailId}`}
      style={({ pressed }) => [
        cardSurface(theme),
        {
          padding: space[3],
          gap: space[2],
          borderColor: isDecided ? color.borderSubtle : color.statusWarningBorder,
        },
        pressed && { backgroundColor: color.accentSubtle },
      ]}
    >
      <View style={[styles.line, { gap: space[2] }]}>
        <Code selectable numberOfLines={1} style={styles.code}>
          {formatCode(row.partNumber)}
        </Code>
        {!!row.detailStatusDesc && (
          <Badge label={row.detailStatusDesc} tone={isDecided ? 'neutral' : 'warning'} />
        )}
        <Icon
          name={isDecided ? 'eye-outline' : 'pencil-outline'}
          size={iconSize.md}
          color={color.textMuted}
          style={styles.icon}
        />
      </View>
      <AppText numberOfLines={2}>{row.baseItemName || MISSING}</AppText>
      <View style={styles.figures}>
        <Figure label="مقدار انتظاری" text={formatQty(row.expectedQty)} />
        <Figure label="مقدار واقعی" text={formatQty(row.actualQty)} />
        <Figure label="مغایرت" text={formatQty(row.difference, true)} tone={differenceTone(row.difference)} />
      </View>
      {!!reasonDesc && <AppText variant="caption">{`دلیل: ${reasonDesc}`}</AppText>}
      {(!!reasonDescription || !reasonDesc) && (
        <AppText variant="caption" tone="muted" numberOfLines={3}>
          {reasonDescription || 'دلیل ثبت نشده است.'}
        </AppText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  figures: { flexDirection: 'row', flexWrap: 'wrap' },
  code: { flexShrink: 1 },
  icon: { marginStart: 'auto' },
});
