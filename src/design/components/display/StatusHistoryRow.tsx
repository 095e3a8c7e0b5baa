/*
 * Draws one entry of a timeline: a coloured dot with a line down to the next row, and beside it a
 * headline, the occasion and the remarks. Parts without a text are left out. The row keeps no
 * state: a press on the stage goes to the caller through `onStagePress`, and `isStageSelected`
 * brings back whether that stage is the filter.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';

import { AppText } from '../../theme/AppText';
import type { Theme } from '../../theme/theme';
import { useTheme } from '../../theme/ThemeProvider';
import { toneColors } from '../../theme/tones';
import { selectedButton } from '../choice/selectedButton';
import { Badge } from './Badge';
import { stagePalette } from './stagePalette';
import { StagePill } from './StagePill';
import type { StatusHistoryEntry } from './statusHistoryEntry';

interface StatusHistoryRowProps {
  entry: StatusHistoryEntry;
  /**
   * The last row has no connecting line and no space below its text.
   */
  isLast: boolean;
  isStageSelected: boolean;
  onStagePress: () => void;
  /** The test id of the whole timeline. */
  testID: string;
}

export function StatusHistoryRow(props: StatusHistoryRowProps) {
  const { entry, isLast, testID } = props;
  const theme = useTheme();
  const { date, time, user, reference, reason, details = [] } = entry;
  // Missing parts are dropped before joining, so no separator is left over: a date and a user
  // without a time give `date · user`.
  const occasion = [date, time, user].filter(Boolean).join(' · ');
  // The reason gets its label only if it has a text; otherwise the filter removes it, so no label
  // stands without a reason. The details follow in their own order, one line each.
  const remarks = [reference, reason && `علت: ${reason}`, ...details].filter(text => !!text);
  return (
    <View testID={`${testID}-row-${entry.id}`} style={[styles.row, { gap: theme.space[3] }]}>
      <View style={styles.rail}>
        <View style={[styles.dot, { backgroundColor: dotColor(theme, entry) }]} />
        {!isLast && <View style={[styles.line, { backgroundColor: theme.color.borderSubtle }]} />}
      </View>
      <View style={[styles.content, { gap: theme.space[1], paddingBottom: isLast ? 0 : theme.space[4] }]}>
        <EntryHeadline {...props} />
        {!!occasion && (
          <AppText variant="caption" tone="muted">
            {toPersianDigits(occasion)}
          </AppText>
        )}
        {remarks.map((remark, index) => (
          <AppText key={index} variant="caption" tone="secondary">
            {remark}
          </AppText>
        ))}
      </View>
    </View>
  );
}

/** What has changed, in a line that can wrap. */
function EntryHeadline({ entry, isStageSelected, onStagePress, testID }: StatusHistoryRowProps) {
  const theme = useTheme();
  const { id, stage, title, badge } = entry;
  // Names of states are drawn with the digits they came with; only the title is converted below.
  const transition = transitionOf(entry);
  return (
    <View style={[styles.headline, { columnGap: theme.space[2], rowGap: theme.space[1] }]}>
      {!!stage && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`فیلتر تاریخچه بر اساس ${stage}`}
          {...selectedButton(isStageSelected)}
          hitSlop={6}
          onPress={onStagePress}
          testID={`${testID}-stage-${id}`}
        >
          <StagePill label={stage} palette={stagePalette(theme, stage)} />
        </Pressable>
      )}
      {!!title && <AppText variant="label">{toPersianDigits(title)}</AppText>}
      {!!transition && <AppText variant="label">{transition}</AppText>}
      {badge && <Badge label={badge.label} tone={badge.tone} />}
    </View>
  );
}

/**
 * Either state may be missing. Both give two phrases with a space between them, one gives its
 * phrase alone, and none gives an empty string, which the headline doesn't draw.
 */
function transitionOf({ fromState, toState }: StatusHistoryEntry): string {
  return [fromState && `از «${fromState}»`, toState && `به «${toState}»`].filter(Boolean).join(' ');
}

/** The colour of the stage; without a stage, the colour of the entry's tone. */
function dotColor(theme: Theme, { stage, tone = 'neutral' }: StatusHistoryEntry): string {
  // The stage wins over the tone: an entry with both a stage and a danger tone gets the stage's
  // dot. If it has no stage and a neutral tone, `stagePalette` is called without a stage and
  // returns its neutral dot.
  return stage || tone === 'neutral' ? stagePalette(theme, stage).dot : toneColors(theme, tone).fg;
}

/**
 * The line fills the height that the dot leaves in the row. Its bottom margin of -6 carries it
 * through the top padding of 6 in the next row's rail; without it, there would be a gap above each
 * following dot.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  rail: { alignItems: 'center', paddingTop: 6 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  line: { flex: 1, width: 2, marginBottom: -6 },
  content: { flex: 1 },
  headline: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
