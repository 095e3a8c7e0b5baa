/*
 * Puts a title above a group of fields, with the same gap between all of them, so the fields need
 * no margins.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';

interface FormSectionProps {
  title: string;
  children: ReactNode;
}

export function FormSection({ title, children }: FormSectionProps) {
  const { space } = useTheme();
  return (
    <View style={{ gap: space[2] }}>
      <AppText variant="label">{title}</AppText>
      {children}
    </View>
  );
}
