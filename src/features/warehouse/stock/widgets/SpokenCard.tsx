import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/design';
import { cardSurface } from '@/patterns';

interface SpokenCardProps {
  label: string;
  children: ReactNode;
  testID: string;
}

/** A card without buttons. A screen reader says only its label, not the texts in it. */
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
