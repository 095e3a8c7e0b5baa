/*
 * Lays out a whole screen: the canvas colour, room for the status bar and the keyboard, and a
 * padded column for the content. The column either scrolls, with optional pull-to-refresh, or
 * fills the height for a list that scrolls by itself.
 */
import type { ReactNode } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '../../theme/ThemeProvider';
import { keyboardScrolling } from './keyboardScrolling';
import { useKeyboardHeight } from './useKeyboardHeight';

interface ScreenProps {
  children?: ReactNode;
  /** False for a screen with a scrolling list of its own. */
  scroll?: boolean;
  /**
   * Set to false if something above the screen already leaves room for the status bar; otherwise
   * the gap appears twice.
   */
  insetTop?: boolean;
  /**
   * Works only while `scroll` is true, since the refresh control belongs to the ScrollView.
   */
  onRefresh?: () => void;
  refreshing?: boolean;
  /**
   * The keyboard's height becomes bottom padding: 280 of keyboard makes the content area 280
   * shorter.
   */
  avoidKeyboard?: boolean;
  testID?: string;
}

export function Screen({
  children,
  scroll = true,
  insetTop = true,
  onRefresh,
  refreshing = false,
  avoidKeyboard = true,
  testID,
}: ScreenProps) {
  const { color, space } = useTheme();
  const insets = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const column = { padding: space[4], gap: space[3] };

  return (
    <View
      testID={testID}
      style={[
        styles.fill,
        {
          backgroundColor: color.bgCanvas,
          paddingTop: insetTop ? insets.top : 0,
          paddingBottom: avoidKeyboard ? keyboardHeight : 0,
        },
      ]}
    >
      {scroll ? (
        <ScrollView
          {...keyboardScrolling}
          style={styles.fill}
          contentContainerStyle={[styles.grow, column]}
          refreshControl={
            onRefresh && (
              <RefreshControl
                refreshing={refreshing}
                onRefresh={onRefresh}
                colors={[color.accentDefault]}
                tintColor={color.accentDefault}
              />
            )
          }
        >
          {children}
        </ScrollView>
      ) : (
        // The screen's own list reaches down to the lower edge.
        <View style={[styles.fill, column, { paddingBottom: 0 }]}>{children}</View>
      )}
    </View>
  );
}

/**
 * `grow` makes short content at least as tall as the visible area, so a child can fill or centre
 * itself in it, while long content still scrolls.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
});
