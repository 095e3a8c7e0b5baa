/*
 * Draws a small filled circle in the given series colour.
 */
import { View } from 'react-native';

const SIZE = 10;

export function ChartSwatch({ color }: { color: string }) {
  return <View style={{ width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: color }} />;
}
