/*
 * Draws a pill with a document icon and a label, in the theme's accent colours.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet } from 'react-native';

import { AppText, useTheme } from '@/design';
import { Row } from '@/patterns';

export function StateChip({ label }: { label: string }) {
  const { color, iconSize, radius, space } = useTheme();
  // These values come from the theme, so they can't be in the static style sheet.
  const pill = {
    paddingHorizontal: space[2],
    borderRadius: radius.full,
    backgroundColor: color.accentSubtle,
  };
  return (
    <Row gap={1} style={[styles.chip, pill]}>
      <MaterialCommunityIcons
        name="file-document-outline"
        size={iconSize.xs}
        color={color.textLink}
        aria-hidden
      />
      <AppText variant="heading6" tone="accent">
        {label}
      </AppText>
    </Row>
  );
}

/**
 * Without flex-start, a parent column would stretch the chip to its full width.
 */
const styles = StyleSheet.create({ chip: { alignSelf: 'flex-start', paddingVertical: 3 } });
