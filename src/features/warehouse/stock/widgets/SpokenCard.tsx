import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/design';
import { cardSurface } from '@/patterns';

interface SpokenCardProps {
  label: string;
  children: ReactNode;
  testID: string;
}

/** A card with nothing to press, which a screen reader tells in one breath. */
export function SpokenCard({ label, children, testID }: SpokenCardProps) {
  const theme = useTheme();
  return (
    <View
      accessible
      role="group"
      accessibilityLabel={label}
      testID={testID}
      style={[cardSurface(theme), { padding: theme.space[3], gap: theme.space[3] }]}
    >
      {children}
    </View>
  );
}
