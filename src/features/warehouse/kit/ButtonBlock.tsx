import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/design';

/** A screen's buttons. The gaps between them are smaller than those around them. */
export function ButtonBlock({ children }: { children: ReactNode }) {
  return <View style={{ gap: useTheme().space[2] }}>{children}</View>;
}
