import { StyleSheet, View } from 'react-native';

import { MISSING } from '@/core/format/money';
import { AppText, Badge, type Tone, useTheme } from '@/design';

interface PaperNumberProps {
  number: string | null | undefined;
  state: string | null | undefined;
  stateTone?: Tone;
}

/** The first line of a document's or a receipt's card: its number, and its state at the other end. */
export function PaperNumber({ number, state, stateTone }: PaperNumberProps) {
  const { space } = useTheme();
  return (
    <View style={[styles.row, { gap: space[2] }]}>
      <AppText variant="heading4" selectable style={styles.number}>
        {number || MISSING}
      </AppText>
      {!!state && <Badge label={state} tone={stateTone} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  number: { flexShrink: 1, writingDirection: 'ltr' },
});
