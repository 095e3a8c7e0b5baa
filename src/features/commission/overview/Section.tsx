/*
 * Groups its children under a heading with even gaps; the title also serves as the group's
 * accessibility label, so a screen reader can name the group by its visible heading.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, useTheme } from '@/design';

interface SectionProps {
  title: string;
  children: ReactNode;
  testID: string;
}

export function Section({ title, children, testID }: SectionProps) {
  const { space } = useTheme();
  return (
    <View
      testID={testID}
      role="group"
      accessibilityLabel={title}
      style={{ paddingTop: space[2], gap: space[2] }}
    >
      <AppText variant="heading5" accessibilityRole="header">
        {title}
      </AppText>
      {children}
    </View>
  );
}
