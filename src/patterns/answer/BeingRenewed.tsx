import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { useTheme } from '@/design';

interface BeingRenewedProps {
  /** What is shown answers the previous question: a read's `isPlaceholderData`. */
  isOutdated: boolean;
  children: ReactNode;
  testID?: string;
}

export const pale: ViewStyle = { opacity: 0.55 };

/** Figures that stay while their successors load are paler, so that nobody takes them for the new ones. */
export function BeingRenewed({ isOutdated, children, testID }: BeingRenewedProps) {
  const { space } = useTheme();
  return (
    <View testID={testID} aria-busy={isOutdated} style={[{ gap: space[3] }, isOutdated && pale]}>
      {children}
    </View>
  );
}
