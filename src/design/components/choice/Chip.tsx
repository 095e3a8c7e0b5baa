/*
 * Draws one option of a single choice as a pill, with an optional icon in front of the label and
 * an optional count after it. The parent decides whether it is selected and reacts to the press;
 * the chip only turns that into colours and a radio button's state.
 */
import { AppText } from '../../theme/AppText';
import type { GlyphName } from '../../theme/glyphs';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { CountBadge } from '../display/CountBadge';
import { Pill } from './Pill';
import { radioProps } from './radioProps';

export interface ChipOption<Value extends string | number> {
  value: Value;
  label: string;
  icon?: GlyphName;
  /**
   * Undefined leaves the badge out; 0 shows nothing either, because `CountBadge` returns null for
   * it.
   */
  count?: number;
}

export interface ChipTint {
  border: string;
  background: string;
  text: string;
}

interface ChipProps {
  option: ChipOption<string | number>;
  selected: boolean;
  /**
   * Has no effect until the chip is selected.
   */
  selectedTint?: ChipTint;
  onPress: () => void;
  /**
   * Prefix of the test IDs: `chips` and the value 2 give `chips-2` for the chip and
   * `chips-count-2` for its badge.
   */
  groupTestID?: string;
}

export function Chip({ option, selected, selectedTint, onPress, groupTestID }: ChipProps) {
  const { color } = useTheme();
  const accent = { border: color.accentDefault, background: color.accentDefault, text: color.textOnAccent };
  // Null while unselected, so that each `tint?.` below falls back to the neutral colour. A
  // selected chip has the same background pressed or not.
  const tint = selected ? (selectedTint ?? accent) : null;
  return (
    <Pill
      {...radioProps(selected)}
      accessibilityLabel={option.label}
      onPress={onPress}
      testID={groupTestID && `${groupTestID}-${option.value}`}
      borderColor={tint?.border ?? color.borderDefault}
      background={tint?.background ?? color.bgSurface}
      pressedBackground={tint?.background ?? color.bgSurfaceSunken}
    >
      {option.icon && (
        <Icon name={option.icon} size={18} color={selected ? color.textOnAccent : color.textSecondary} />
      )}
      <AppText variant="label" numberOfLines={1} style={{ color: tint?.text ?? color.textSecondary }}>
        {option.label}
      </AppText>
      {option.count !== undefined && (
        <CountBadge count={option.count} testID={groupTestID && `${groupTestID}-count-${option.value}`} />
      )}
    </Pill>
  );
}
