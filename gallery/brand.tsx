/*
 * Shows the brand's pictures at the sizes the app uses: the logo, the sign-in background and the
 * picture for products without one. The background is drawn under the surrounding brand and again
 * under a second one, to compare them side by side.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppText, Card, Screen, ThemeProvider, useTheme } from '@/design';
import { BrandLogo } from '@/features/shell/brand/BrandLogo';
import { LoginBackground } from '@/features/shell/brand/LoginBackground';
import { NoImage } from '@/patterns/pictures/NoImage';

/** The heights in the app: header, steps after sign-in, sign-in. */
const LOGO_HEIGHTS = [40, 56, 72];

/** The sizes in the app: stock row, product card, catalogue row, product summary, information sheet. */
const THUMBNAIL_SIZES = [56, 64, 72, 88, 240];

/**
 * Portrait sizes from a small phone to a tablet, since a background must suit both narrow and wide
 * windows.
 */
const WINDOWS = [
  { width: 390, height: 844 },
  { width: 320, height: 568 },
  { width: 768, height: 1024 },
];
/**
 * Shrinks the boxes, not their content: 390 × 844 becomes 156 × 337.6, and the background is laid
 * out in that smaller space.
 */
const WINDOW_SCALE = 0.4;

export default function BrandPage() {
  // Sizes the last logo by width instead of height: 80% of the window, so 312 in a window 390
  // wide.
  const { width } = useWindowDimensions();
  const { radius, space } = useTheme();
  return (
    <Screen>
      <Card title="نشان">
        {LOGO_HEIGHTS.map(height => (
          <View key={height} style={[styles.row, { gap: space[3] }]}>
            <BrandLogo height={height} />
            <AppText variant="caption" tone="muted">
              {height}
            </AppText>
          </View>
        ))}
        <BrandLogo width={width * 0.8} />
      </Card>
      <Card title="پس‌زمینهٔ ورود">
        <LoginWindows />
        <ThemeProvider brand="tiramo">
          <LoginWindows />
        </ThemeProvider>
      </Card>
      <Card title="کالای بدون تصویر">
        <View style={[styles.row, { gap: space[3] }]}>
          {THUMBNAIL_SIZES.map(size => (
            <View key={size} style={[styles.clipped, { width: size, height: size, borderRadius: radius.lg }]}>
              <NoImage />
            </View>
          ))}
        </View>
      </Card>
    </Screen>
  );
}

/**
 * A component of its own, so that its `useTheme` call and the background read the nearest
 * `ThemeProvider`. The page can thus render it under two brands.
 */
function LoginWindows() {
  const { space } = useTheme();
  return (
    <View style={[styles.row, { gap: space[3] }]}>
      {WINDOWS.map(({ width, height }) => (
        <View
          key={`${width}×${height}`}
          style={[styles.clipped, { width: width * WINDOW_SCALE, height: height * WINDOW_SCALE }]}
        >
          <LoginBackground />
        </View>
      ))}
    </View>
  );
}

/**
 * `clipped` cuts off whatever reaches beyond the small window or the rounded thumbnail corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  clipped: { overflow: 'hidden' },
});
