/*
 * Frames one section of the product details, with an icon and a title above whatever content it is
 * given. Colours, spacing and corner radius come from the theme, so sections built on it look
 * alike.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';
import { Icon, Row } from '@/patterns';

interface CardProps {
  title: string;
  icon: GlyphName;
  /**
   * Placed directly in the card's column, so the card's gap also separates several children from
   * each other.
   */
  children: ReactNode;
}

export function Card({ title, icon, children }: CardProps) {
  const { color, component, iconSize, space } = useTheme();
  return (
    <View
      style={[
        styles.card,
        {
          gap: space[3],
          padding: space[4],
          borderColor: color.borderSubtle,
          borderRadius: component.cardRadius,
          backgroundColor: color.bgSurface,
        },
      ]}
    >
      <Row>
        <Icon name={icon} size={iconSize.md} color={color.accentDefault} />
        <AppText variant="label" accessibilityRole="header">
          {title}
        </AppText>
      </Row>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1 },
});
