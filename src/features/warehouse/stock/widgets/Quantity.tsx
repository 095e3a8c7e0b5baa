import { StyleSheet, View } from 'react-native';

import { AppText, FitText, type GlyphName, type Tone, useTheme } from '@/design';
import { IconTile } from '@/patterns';

export interface QuantityProps {
  icon: GlyphName;
  tone: Tone;
  label: string;
  text: string;
  testID: string;
}

/** A longer text replaces the icon, or it would be cut off on a narrow phone. */
const LONGEST_BESIDE_TILE = 7;

/** One of several quantities in a line of a card. */
export function Quantity({ label, text, testID, ...glyph }: QuantityProps) {
  return (
    <View style={[styles.quantity, { gap: useTheme().space[2] }]}>
      {text.length <= LONGEST_BESIDE_TILE && <IconTile {...glyph} size={32} />}
      <View style={styles.texts}>
        <AppText variant="caption" tone="secondary" numberOfLines={1}>
          {label}
        </AppText>
        <FitText testID={testID}>{text}</FitText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  quantity: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
});
