/*
 * Frames a step with the logo above a card that holds the title, an optional subtitle and the
 * children. It keeps no state and knows nothing of the step inside; the caller supplies the texts,
 * the content and the test id of the screen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText, Screen, useTheme } from '@/design';

import { BrandLogo } from '../brand/BrandLogo';

interface AuthLayoutProps {
  title: string;
  subtitle?: string;
  children: ReactNode;
  testID: string;
}

/** The frame of the steps that follow the sign-in form. */
export function AuthLayout({ title, subtitle, children, testID }: AuthLayoutProps) {
  const { color, component, space } = useTheme();
  // The part of the bottom edge that the system covers. Where it is 0, the spacer at the end takes
  // no room.
  const { bottom } = useSafeAreaInsets();
  return (
    <Screen testID={testID}>
      <View style={[styles.logo, { paddingVertical: space[4] }]}>
        <BrandLogo height={56} />
      </View>
      <View
        style={[
          styles.card,
          {
            gap: space[4],
            padding: space[4],
            backgroundColor: color.bgSurface,
            borderColor: color.borderSubtle,
            borderRadius: component.cardRadius,
            boxShadow: component.cardShadow,
          },
        ]}
      >
        <View style={{ gap: space[1] }}>
          <AppText variant="heading3" accessibilityRole="header">
            {title}
          </AppText>
          {subtitle && (
            <AppText variant="label" tone="muted">
              {subtitle}
            </AppText>
          )}
        </View>
        {children}
      </View>
      {/* Otherwise, the system's bar would cover the end of a long list of businesses. */}
      <View style={{ height: bottom }} />
    </Screen>
  );
}

/**
 * Holds only what doesn't depend on the theme. Colours, spacing and corners come from a hook at
 * render time, so they are set inline above.
 */
const styles = StyleSheet.create({ logo: { alignItems: 'center' }, card: { borderWidth: 1 } });
