import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/design';
import { cardSurface } from '@/patterns';

interface AnswerCardProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** Like the design's card, but with less padding: beside the avatar, an answer has little width. */
export function AnswerCard({ children, style, testID }: AnswerCardProps) {
  const theme = useTheme();
  return (
    <View
      testID={testID}
      style={[cardSurface(theme), { padding: theme.space[3], gap: theme.space[2] }, style]}
    >
      {children}
    </View>
  );
}
