/*
 * Shows how many requests are selected, with one button to print them and one to drop the
 * selection. It keeps no state: the count and the printing flag come from the caller, and presses
 * go back through the callbacks. The text says that selected requests must share origin and
 * destination, but the bar itself doesn't check this.
 */
import { View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppButton, AppText, useTheme } from '@/design';
import { cardSurface } from '@/patterns';

import { ButtonRow } from './ButtonRow';

interface SelectionBarProps {
  count: number;
  /**
   * Below this count the print button is disabled. With a minimum of 2, a single selected request
   * can be cancelled but not printed.
   */
  minToPrint: number;
  printing: boolean;
  onPrint: () => void;
  onCancel: () => void;
}

export function SelectionBar({ count, minToPrint, printing, onPrint, onCancel }: SelectionBarProps) {
  const theme = useTheme();
  const { shadow, space } = theme;
  const chosen = toPersianDigits(count);

  return (
    <View
      testID="selection-bar"
      style={[
        cardSurface(theme),
        { boxShadow: shadow.lg, padding: space[2], gap: space[2], marginBottom: space[3] },
      ]}
    >
      <AppText variant="caption" tone="muted" accessibilityLiveRegion="polite">
        {count > 0
          ? `${chosen} مورد انتخاب شد؛ فقط درخواست‌های هم‌مبدا و هم‌مقصد با هم انتخاب می‌شوند.`
          : 'درخواست‌ها را برای چاپ تجمیعی انتخاب کنید.'}
      </AppText>
      <ButtonRow>
        <AppButton
          title={count > 1 ? `چاپ تجمیعی (${chosen})` : 'چاپ'}
          loading={printing}
          disabled={count < minToPrint}
          onPress={onPrint}
          testID="btn-selection-print"
        />
        <AppButton
          title={count > 0 ? `لغو انتخاب (${chosen})` : 'لغو انتخاب'}
          variant="secondary"
          onPress={onCancel}
          testID="btn-selection-cancel"
        />
      </ButtonRow>
    </View>
  );
}
