import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { useTheme } from '@/design';

interface BeingRenewedProps {
  isRenewing: boolean;
  children: ReactNode;
  testID?: string;
}

export const pale: ViewStyle = { opacity: 0.55 };

/** Shows old figures paler while new ones are loading, so that nobody takes them for the new ones. */
export function BeingRenewed({ isRenewing, children, testID }: BeingRenewedProps) {
  const { space } = useTheme();
  return (
    <View testID={testID} aria-busy={isRenewing} style={[{ gap: space[3] }, isRenewing && pale]}>
      {children}
    </View>
  );
}
