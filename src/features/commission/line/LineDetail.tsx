/*
 * Explains a line's amount from top to bottom: plan, pool share, error and note, then the metrics
 * that went in, the numbered steps, the adjustments and, for a locked line, the totals. Parts
 * without data draw nothing, so a simple line gets a short detail. The pool texts use the "member"
 * voice, because the line may belong to someone other than the user.
 */
import { View } from 'react-native';

import { useTheme } from '@/design';
import { Caption } from '@/patterns';

import { memberSalesText, planText, poolShareText } from '../lineTexts';
import type { MetricLookup } from '../metrics';
import { type CommissionLine, withoutDiacritics } from '../rules';
import { Adjustments } from './Adjustments';
import { LockedTotals } from './LockedTotals';
import { Metrics } from './Metrics';
import { Step } from './Step';

interface LineDetailProps {
  line: CommissionLine;
  /**
   * Adds the totals after the adjustments; their test id extends this detail's.
   */
  locked: boolean;
  lookup: MetricLookup;
  testID: string;
}

/** How the amount was calculated. */
export function LineDetail({ line, locked, lookup, testID }: LineDetailProps) {
  const { space } = useTheme();
  // The steps need a check of their own, since their heading would otherwise stand above an empty
  // list. The other parts return null by themselves.
  return (
    <View testID={testID} style={{ gap: space[2] }}>
      <Caption text={planText(line)} />
      <Caption text={poolShareText(line, 'member')} tone="secondary" />
      <Caption text={memberSalesText(line, 'member')} />
      <Caption text={withoutDiacritics(line.error)} tone="danger" accessibilityRole="alert" />
      <Caption text={withoutDiacritics(line.note)} />
      <Metrics variables={line.variables} lookup={lookup} />
      {line.steps.length > 0 && (
        <View role="group" accessibilityLabel="مراحل محاسبه">
          <Caption text="مراحل محاسبه" />
          {line.steps.map((step, place) => (
            <Step key={place} step={step} number={place + 1} />
          ))}
        </View>
      )}
      <Adjustments adjustments={line.adjustments} />
      {locked && <LockedTotals line={line} testID={testID} />}
    </View>
  );
}
