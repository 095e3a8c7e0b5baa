/*
 * Shows a severity as a coloured label. severityToneOf decides the look: a usual tone gets the
 * standard Badge, and a strong one gets a filled pill.
 */
import { View } from 'react-native';

import { AppText, Badge, toneColors, useTheme } from '@/design';

import { type ReminderRow, severityToneOf } from './rules';

interface SeverityPillProps {
  severity: ReminderRow['severity'];
  label: string;
  testID: string;
}

export function SeverityPill({ severity, label, testID }: SeverityPillProps) {
  const theme = useTheme();
  const { tone, strong } = severityToneOf(severity);
  if (!strong) return <Badge label={label} tone={tone} testID={testID} />;
  // The foreground colour of the tone becomes the background here, so the text needs the onAccent
  // tone to be readable on it.
  return (
    <View
      testID={testID}
      style={{
        paddingHorizontal: theme.space[2],
        paddingVertical: theme.space[1] / 2,
        borderRadius: theme.radius.full,
        backgroundColor: toneColors(theme, tone).fg,
      }}
    >
      <AppText variant="caption" tone="onAccent">
        {label}
      </AppText>
    </View>
  );
}
