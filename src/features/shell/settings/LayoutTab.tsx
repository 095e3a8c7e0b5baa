/*
 * Fills the layout tab with the choice between compact and exact amounts and, below it, the editor
 * of the bottom bar.
 */
import { AppText, Card, SegmentedControl } from '@/design';

import { setAmountDisplay, useAmountDisplayStored } from '../start/AmountDisplayProvider';
import { BottomBarEditor } from './BottomBarEditor';

const AMOUNT_DISPLAY = 'نمایش مبلغ‌ها';

/**
 * The const assertion keeps the values as the literals "compact" and "exact"; without it they
 * would widen to string and the mode would lose its narrow type on the way to setAmountDisplay.
 */
const AMOUNT_MODES = [
  { value: 'compact', label: 'فشرده' },
  { value: 'exact', label: 'دقیق' },
] as const;

export function LayoutTab() {
  const amountDisplay = useAmountDisplayStored();
  return (
    <>
      <Card testID="card-amount-display" title={AMOUNT_DISPLAY} subtitle="در گزارش‌ها و داشبوردها">
        <SegmentedControl
          testID="amount-display-mode"
          accessibilityLabel={AMOUNT_DISPLAY}
          options={AMOUNT_MODES}
          value={amountDisplay}
          onChange={mode => void setAmountDisplay(mode)}
        />
        <AppText variant="caption" tone="muted">
          فشرده: مثل «۱٫۳ میلیارد». دقیق: مبلغ کامل به ریال. در حالت فشرده با لمس عدد، مبلغ کامل نشان داده
          می‌شود.
        </AppText>
      </Card>
      <BottomBarEditor />
    </>
  );
}
