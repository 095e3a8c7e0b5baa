import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';

const BOX_SIZE = 22;

export interface CheckRowProps {
  label: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  testID?: string;
}

export function CheckRow({ label, checked, onChange, testID }: CheckRowProps) {
  const theme = useTheme();
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={checked}
      onPress={() => onChange(!checked)}
      testID={testID}
      style={({ pressed }) => [
        styles.row,
        {
          minHeight: theme.controlHeight.md,
          gap: theme.space[2],
          marginHorizontal: -theme.space[2],
          paddingHorizontal: theme.space[2],
          borderRadius: theme.radius.md,
          backgroundColor: pressed ? theme.color.accentSubtle : undefined,
        },
      ]}
    >
      <MaterialCommunityIcons
        name={checked ? 'checkbox-marked' : 'checkbox-blank-outline'}
        size={BOX_SIZE}
        color={checked ? theme.color.accentDefault : theme.color.textMuted}
      />
      <AppText style={styles.label}>{label}</AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
});
