/*
 * Shows a role as a pill that acts as a checkbox and leaves its state to the parent.
 */
import { AppText, toneColors, useTheme } from '@/design';
import { Pill } from '@/patterns';

import { type Role, ROLES } from '../rules';

interface RoleChipProps {
  role: Role;
  isChecked: boolean;
  onPress: () => void;
  testID: string;
}

export function RoleChip({ role, isChecked, ...pressable }: RoleChipProps) {
  const theme = useTheme();
  const { label, tone } = ROLES[role];
  // Unchecked, the text and border are neutral and the pill has the plain surface colour, so `bg`
  // shows only while it is pressed. Checked, all of them take the role's tone.
  const { fg, bg, border } = toneColors(theme, isChecked ? tone : 'neutral');

  return (
    <Pill
      {...pressable}
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={isChecked}
      borderColor={isChecked ? fg : border}
      background={isChecked ? bg : theme.color.bgSurface}
      pressedBackground={bg}
    >
      <AppText variant="caption" style={{ color: fg }}>
        {label}
      </AppText>
    </Pill>
  );
}
