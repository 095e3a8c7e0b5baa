import { View } from 'react-native';

import { useTheme } from '@/design';

import { type Fact, FactRow } from './FactRow';

interface FactRowsProps {
  /** To leave out a fact, write `condition && {…}`. */
  facts: readonly (Fact | false | null | undefined)[];
  /** Draws a line between the rows. */
  isRuled?: boolean;
  testID?: string;
}

export function FactRows({ facts, isRuled = false, testID }: FactRowsProps) {
  const { space } = useTheme();
  return (
    <View testID={testID} style={{ gap: space[2] }}>
      {facts
        .filter(fact => !!fact)
        .map((fact, place) => (
          <FactRow key={place} {...fact} isRuled={isRuled && place > 0} />
        ))}
    </View>
  );
}
