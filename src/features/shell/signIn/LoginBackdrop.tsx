/*
 * Layers the sign-in screen: a decorative background that ignores touches and is hidden from
 * screen readers, and over it a scrolling column with the logo, the children and the footer. Two
 * equal flexible spacers around the children share the free height, so the logo stays at the top
 * and the footer at the bottom.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTheme } from '@/design';

import { BrandLogo } from '../brand/BrandLogo';
import { LoginBackground } from '../brand/LoginBackground';

interface LoginBackdropProps {
  children: ReactNode;
  footer?: ReactNode;
  testID: string;
}

/** The frame of the sign-in screen. Its content is centred in the room above the keyboard. */
export function LoginBackdrop({ children, footer, testID }: LoginBackdropProps) {
  // The logo takes a tenth of the window height, up to 72: a height of 640 gives 64, and 800 gives
  // 72.
  const { height } = useWindowDimensions();
  const { color, space } = useTheme();
  return (
    <View testID={testID} style={[styles.fill, { backgroundColor: color.bgCanvas }]}>
      <View
        style={StyleSheet.absoluteFill}
        importantForAccessibility="no-hide-descendants"
        aria-hidden
        pointerEvents="none"
      >
        <LoginBackground />
      </View>
      <SafeAreaView style={styles.fill}>
        <KeyboardAvoidingView behavior="height" style={styles.fill}>
          {/* Scrolls only when an error or a small phone leaves too little room above the keyboard. */}
          <ScrollView
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={[styles.column, { padding: space[4], paddingTop: space[8] }]}
          >
            <View style={styles.centred}>
              <BrandLogo height={Math.min(72, height / 10)} />
            </View>
            <View style={styles.fill} />
            {children}
            <View style={styles.fill} />
            <View style={styles.centred}>{footer}</View>
          </ScrollView>
        </KeyboardAvoidingView>
      </SafeAreaView>
    </View>
  );
}

/**
 * `column` grows to at least the height of the scroll view, which gives the spacers room to share.
 * With taller content it grows further, and the view scrolls.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { flexGrow: 1 },
  centred: { alignItems: 'center' },
});
