import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DOUBLE_TAP_MS } from './useSheetMotion';

let cover = () => {};

/** A closed sheet's own window does the same, but goes at once when its screen is left. */
export function coverApp(): void {
  cover();
}

/** Lies unseen over the whole app until the second half of a double tap has passed. */
export function TapCover() {
  const [coveredAt, setCoveredAt] = useState(0);

  useEffect(() => {
    cover = () => setCoveredAt(Date.now());
    return () => void (cover = () => {});
  }, []);

  useEffect(() => {
    const timer = setTimeout(() => setCoveredAt(0), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [coveredAt]);

  // Of itself, Android leaves out a view that draws nothing.
  return coveredAt > 0 && <View collapsable={false} style={StyleSheet.absoluteFill} testID="tap-cover" />;
}
