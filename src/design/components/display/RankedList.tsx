/*
 * Shows rows with a title at the start and a figure at the end, and an optional bubble before
 * them. The list adds no order or rank of its own: rows appear as given, and `lead` is ready-made
 * text. Each row is one element for a screen reader.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { RevealArea } from '../money/RevealArea';
import { Figure } from './Figure';
import { spokenTexts } from './spokenTexts';

export interface RankedRow {
  /**
   * Also part of the figure's test ID. It may repeat in a list, as the React key adds the
   * position.
   */
  key: string;
  /** The rank, in the bubble at the start. */
  lead?: string;
  title: string;
  subtitle?: string;
  value: string;
  /** The full amount, if `value` is a short form. */
  valueFull?: string;
  valueNote?: string;
  /**
   * Drawn below the value and its note. It isn't part of the spoken label.
   */
  trailing?: ReactNode;
}

interface RankedListProps {
  rows: readonly RankedRow[];
  testID?: string;
}

/**
 * With the index in the key, two rows with the key "a" become "0 a" and "1 a". A row that changes
 * its place is therefore mounted again.
 */
export function RankedList({ rows, testID }: RankedListProps) {
  return (
    <RevealArea testID={testID}>
      {rows.map((row, index) => (
        <RankedListRow key={`${index} ${row.key}`} row={row} isFirst={index === 0} />
      ))}
    </RevealArea>
  );
}

/**
 * The line is drawn above each row but the first, so there is none at the top or the bottom of the
 * list. `!!` turns an empty string into false; React Native doesn't allow a bare string outside a
 * text element.
 */
function RankedListRow({ row, isFirst }: { row: RankedRow; isFirst: boolean }) {
  const { color, space } = useTheme();
  const { key, lead, title, subtitle, value, valueFull, valueNote, trailing } = row;
  return (
    <View
      accessible
      accessibilityLabel={spokenTexts(lead, title, subtitle, value, valueNote)}
      style={[
        styles.row,
        { gap: space[3], paddingVertical: space[3] },
        !isFirst && { borderTopWidth: 1, borderTopColor: color.borderSubtle },
      ]}
    >
      {!!lead && <LeadBubble text={lead} />}
      <View style={styles.middle}>
        <AppText variant="label" numberOfLines={2}>
          {title}
        </AppText>
        {!!subtitle && (
          <AppText variant="caption" tone="muted">
            {subtitle}
          </AppText>
        )}
      </View>
      <View style={[styles.end, { gap: space[1] }]}>
        <Figure value={value} full={valueFull} testID={`ranked-value-${key}`} />
        {!!valueNote && (
          <AppText variant="caption" tone="muted">
            {valueNote}
          </AppText>
        )}
        {!!trailing && <View style={styles.trailing}>{trailing}</View>}
      </View>
    </View>
  );
}

function LeadBubble({ text }: { text: string }) {
  const { color, radius, space } = useTheme();
  return (
    <View
      style={[
        styles.bubble,
        { paddingHorizontal: space[1], borderRadius: radius.full, backgroundColor: color.accentSubtle },
      ]}
    >
      <AppText variant="caption" style={{ color: color.accentDefault }}>
        {text}
      </AppText>
    </View>
  );
}

/**
 * `middle` takes the width that the bubble and the figure leave. The bubble has minimum sizes
 * only, so it is a circle for one or two digits and grows with longer text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  middle: { flex: 1 },
  end: { alignItems: 'flex-end' },
  // Without this row, a child with `alignSelf: 'flex-start'` would move away from the end.
  trailing: { flexDirection: 'row' },
  bubble: { minWidth: 28, minHeight: 28, alignItems: 'center', justifyContent: 'center' },
});
