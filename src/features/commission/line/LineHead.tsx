/*
 * Draws the top of a commission card: headline and period at the start, amount and badges at the
 * end. The amount is left to `LineAmount`, which chooses between the commission, the payable
 * amount and an error.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, Badge, useTheme } from '@/design';

import { headlineOf } from '../lineTexts';
import { APPROVED, type CommissionLine, isSupervisorLine } from '../rules';
import { LineAmount } from './LineAmount';

interface LineHeadProps {
  line: CommissionLine;
  /**
   * Passed on to choose the amount; the badges depend on the line alone.
   */
  locked: boolean;
  /** The card's test id. */
  testID: string;
}

export function LineHead({ line, locked, testID }: LineHeadProps) {
  const { space } = useTheme();
  // The dates are shown as they arrive in the line, without parsing or formatting.
  const { fromDateStr, toDateStr, kindTitle, resultState, resultStateTitle } = line;
  return (
    <View style={[styles.row, { gap: space[2] }]}>
      <View style={styles.start}>
        <AppText variant="label" numberOfLines={2}>
          {headlineOf(line)}
        </AppText>
        <AppText variant="caption" tone="muted">
          {`${fromDateStr} تا ${toDateStr}`}
        </AppText>
      </View>
      <View style={[styles.end, { gap: space[1] }]}>
        <LineAmount line={line} locked={locked} testID={testID} />
        <View style={[styles.badges, { gap: space[1] }]}>
          {!!kindTitle && <Badge label={kindTitle} tone={isSupervisorLine(line) ? 'info' : 'neutral'} />}
          {!!resultStateTitle && (
            <Badge label={resultStateTitle} tone={resultState === APPROVED ? 'success' : 'warning'} />
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * `end` takes at most 48% of the width, so a long amount or several badges can't squeeze out the
 * headline, which fills what is left. `maxWidth` on `badges` keeps them inside that column, where
 * they wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  start: { flex: 1 },
  end: { maxWidth: '48%', alignItems: 'flex-end' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', maxWidth: '100%' },
});
