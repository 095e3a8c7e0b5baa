/*
 * Draws a tinted note with an icon, which tells how far the next commission tier is. The text
 * comes ready from `nextTierText`, and the card leaves the note out if that is null.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, toneColors, useTheme } from '@/design';
import { Icon } from '@/patterns';

export function NextTierNote({ text, testID }: { text: string; testID: string }) {
  const theme = useTheme();
  const { iconSize, radius, space } = theme;
  const { fg, bg } = toneColors(theme, 'info');
  return (
    <View
      testID={testID}
      style={[
        styles.note,
        { padding: space[2], gap: space[2], borderRadius: radius.md, backgroundColor: bg },
      ]}
    >
      <Icon name="trending-up" size={iconSize.sm} color={fg} />
      <AppText variant="caption" style={[styles.text, { color: fg }]}>
        {text}
      </AppText>
    </View>
  );
}

/**
 * `flex` lets a long text wrap beside the icon instead of running out of the note.
 */
const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
