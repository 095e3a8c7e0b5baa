import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/design';
import { cardSurface } from '@/patterns';

interface AnswerCardProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** The kit's card, set tighter: beside the avatar, an answer has little width to give away. */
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
