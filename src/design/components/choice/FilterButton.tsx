/*
 * Shows a pill that opens or changes filters through `onPress` and tells how many are active. One
 * condition, a count above zero, switches its border, background, icon, text and spoken label
 * together.
 */
import { toPersianDigits } from '@/core/format/digits';

import { AppText } from '../../theme/AppText';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { Pill } from './Pill';

interface FilterButtonProps {
  /** How many filters are active. */
  count?: number;
  onPress: () => void;
  testID: string;
}

/**
 * A missing count is treated as 0. With 2, the visible text has the Persian digit in brackets,
 * while the spoken label has the plain number in a full phrase.
 */
export function FilterButton({ count = 0, onPress, testID }: FilterButtonProps) {
  const { color } = useTheme();
  const active = count > 0;
  return (
    <Pill
      accessibilityRole="button"
      accessibilityLabel={active ? `فیلترها، ${count} فیلتر فعال` : 'فیلترها'}
      onPress={onPress}
      testID={testID}
      borderColor={active ? color.accentDefault : color.borderDefault}
      background={active ? color.accentSubtle : color.bgSurface}
      pressedBackground={color.accentSubtle}
    >
      <Icon name="filter-variant" size={18} color={active ? color.accentDefault : color.textSecondary} />
      <AppText variant="label" tone={active ? 'accent' : 'secondary'} numberOfLines={1}>
        {active ? `فیلتر (${toPersianDigits(count)})` : 'فیلتر'}
      </AppText>
    </Pill>
  );
}
