import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';

interface CardProps {
  title: string;
  icon: GlyphName;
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
      <View style={[styles.head, { gap: space[2] }]}>
        <MaterialCommunityIcons name={icon} size={iconSize.md} color={color.accentDefault} />
        <AppText variant="label" accessibilityRole="header">
          {title}
        </AppText>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'center' },
});
