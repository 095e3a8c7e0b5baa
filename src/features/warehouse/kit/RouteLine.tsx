import { StyleSheet, View } from 'react-native';

import { MISSING } from '@/core/format/money';
import { useTheme } from '@/design';

import { IconLine } from './IconLine';

interface RouteLineProps {
  from: string | null | undefined;
  to: string | null | undefined;
}

/** From which warehouse the goods go, and to which one where that is known. */
export function RouteLine({ from, to }: RouteLineProps) {
  return (
    <View style={[styles.line, { gap: useTheme().space[1] }]}>
      <IconLine icon="warehouse" text={from || MISSING} />
      <IconLine icon="arrow-left" text={to} />
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center' } });
