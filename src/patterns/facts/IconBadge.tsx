/*
 * Renders a short text with an icon on a coloured, rounded background. One tone gives both the
 * background and the colour that the icon and the text share.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { AppText, type GlyphName, type Tone, toneColors, useTheme } from '@/design';
import { Icon } from '@/design/theme/Icon';

import { Row } from '../layout/Row';

interface IconBadgeProps {
  icon: GlyphName;
  text: string;
  tone: Tone;
  /** What a screen reader says, if the text alone isn't enough. */
  spoken?: string;
  style?: StyleProp<ViewStyle>;
}

/** A `Badge` with an icon before its text. */
export function IconBadge({ icon, text, tone, spoken, style }: IconBadgeProps) {
  const theme = useTheme();
  const { component, iconSize, space } = theme;
  const { fg, bg } = toneColors(theme, tone);
  // With `spoken`, the badge becomes a single element for screen readers, which read that text
  // instead of the visible one. Without it, none of the three props is set.
  return (
    <Row
      gap={1}
      {...(spoken && { accessible: true, accessibilityRole: 'image', accessibilityLabel: spoken })}
      style={[
        styles.badge,
        { paddingHorizontal: space[2], borderRadius: component.badgeRadius, backgroundColor: bg },
        style,
      ]}
    >
      <Icon name={icon} size={iconSize.xs} color={fg} />
      <AppText variant="caption" numberOfLines={1} style={[styles.text, { color: fg }]}>
        {text}
      </AppText>
    </Row>
  );
}

/**
 * `flex-start` keeps the badge as narrow as its content. When the text is too long, `maxWidth` and
 * `flexShrink` make it shrink and end in an ellipsis.
 */
const styles = StyleSheet.create({
  badge: { alignSelf: 'flex-start', maxWidth: '100%', paddingVertical: 2 },
  text: { flexShrink: 1 },
});
