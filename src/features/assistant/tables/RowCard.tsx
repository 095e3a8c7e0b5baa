import { View } from 'react-native';

import { MISSING } from '@/core/format/money';
import { AppText, useTheme } from '@/design';
import { type Fact, FactRows } from '@/patterns';

interface RowCardProps {
  title: string;
  facts: readonly Fact[];
  isTotal?: boolean;
  testID?: string;
}

export function RowCard({ title, facts, isTotal = false, testID }: RowCardProps) {
  const { color, radius, space } = useTheme();
  const backgroundColor = isTotal ? color.accentSubtle : color.bgCanvas;
  return (
    <View
      testID={testID}
      style={{ gap: space[2], padding: space[3], borderRadius: radius.lg, backgroundColor }}
    >
      <AppText variant="heading5">{title || MISSING}</AppText>
      <FactRows facts={facts} />
    </View>
  );
}
