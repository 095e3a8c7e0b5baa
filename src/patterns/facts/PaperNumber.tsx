import { StyleSheet, View } from 'react-native';

import { isolateCode } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { Badge, type Tone, useTheme } from '@/design';

import { Copyable } from './Copyable';

interface PaperNumberProps {
  number: string | null | undefined;
  state: string | null | undefined;
  stateTone?: Tone;
}

/** The first line of a document's or a receipt's card: its number at the start, and its state at the end. */
export function PaperNumber({ number, state, stateTone }: PaperNumberProps) {
  const { space } = useTheme();
  return (
    <View style={[styles.row, { gap: space[2] }]}>
      <Copyable variant="heading4" style={styles.number}>
        {isolateCode(number) || MISSING}
      </Copyable>
      {!!state && <Badge label={state} tone={stateTone} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  number: { flexShrink: 1 },
});
