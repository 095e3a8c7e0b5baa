/*
 * Shows the small display components of the design kit on one page, for checking by eye. Each card
 * takes one component through its variants and edge cases, with fixed data written in place.
 * Colours and gaps come from the current theme, so the page follows whichever brand surrounds it.
 * The page holds no state.
 */
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/design/components/display/Avatar';
import { Badge } from '@/design/components/display/Badge';
import { CountBadge } from '@/design/components/display/CountBadge';
import { FaIcon } from '@/design/components/display/FaIcon';
import { FA_ICONS, type FaIconName } from '@/design/components/display/faIcons';
import { FitText } from '@/design/components/display/FitText';
import { GradientFill } from '@/design/components/display/GradientFill';
import { Card } from '@/design/components/frame/Card';
import { Screen } from '@/design/components/frame/Screen';
import { AppText } from '@/design/theme/AppText';
import { useTheme } from '@/design/theme/ThemeProvider';
import { TONE_CYCLE } from '@/design/theme/tones';

/**
 * An inline picture, so the avatar with a working source needs no network. The colour is given by
 * name because a `#` in a URI starts the fragment and would have to be escaped.
 */
const LOGO =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2 2"><rect width="2" height="2" fill="teal"/></svg>';

export default function BadgesPage() {
  const theme = useTheme();
  // The gradients below take theme colours, not fixed ones, so they change with the brand.
  const { primary200, primary50, info200, success200, warning200 } = theme.color;
  // Built during render because the gap comes from the theme, which the static stylesheet can't
  // read.
  const row = [styles.row, { gap: theme.space[3] }];

  // The counts go from 0 through the step from one digit to two (9, 10) up to 250. The avatars
  // cover no picture, a picture that loads and an address where none is expected to load, then a
  // large and a small size. Icons are listed from the keys of `FA_ICONS`, so a new icon appears
  // here by itself; the cast is needed because `Object.keys` returns plain strings. The last card
  // puts ever longer amounts into boxes of the same width.
  return (
    <Screen>
      <Card title="برچسب">
        <View style={row}>
          <Badge label="پیش‌فرض" />
          {TONE_CYCLE.map(tone => (
            <Badge key={tone} label={tone} tone={tone} />
          ))}
        </View>
      </Card>
      <Card title="شمارنده">
        <View style={row}>
          {[0, 1, 9, 10, 250].map(count => (
            <CountBadge key={count} count={count} />
          ))}
        </View>
      </Card>
      <Card title="تصویر کاربر">
        <View style={row}>
          <Avatar initials="م‌ر" />
          <Avatar initials="م‌ر" source={{ uri: LOGO }} />
          <Avatar initials="م‌ر" source={{ uri: 'http://localhost:1/missing.png' }} />
          <Avatar initials="م‌ر" size={64} />
          <Avatar initials="م‌ر" size={24} />
        </View>
      </Card>
      <Card title="نشانه‌ها">
        <View style={row}>
          {(Object.keys(FA_ICONS) as FaIconName[]).map(name => (
            <View key={name} style={styles.glyph}>
              <FaIcon name={name} size={32} color={theme.color.accentDefault} />
              <AppText variant="caption" numberOfLines={1}>
                {name}
              </AppText>
            </View>
          ))}
        </View>
      </Card>
      <Card title="رنگ زمینه">
        <View style={row}>
          <View style={styles.tile}>
            <GradientFill from={primary200} to={primary50} />
            <AppText variant="caption">from, to</AppText>
          </View>
          <View style={styles.tile}>
            <GradientFill from={primary200} to={primary50} fromEnd />
            <AppText variant="caption">fromEnd</AppText>
          </View>
          <View style={styles.tile}>
            <GradientFill from={primary200} to={primary50} horizontal />
            <AppText variant="caption">horizontal</AppText>
          </View>
          <View style={styles.tile}>
            <GradientFill
              horizontal
              stops={[
                { offset: 0, color: info200 },
                { offset: 0.5, color: success200 },
                { offset: 1, color: warning200 },
              ]}
            />
            <AppText variant="caption">stops</AppText>
          </View>
        </View>
      </Card>
      <Card title="متن هم‌اندازه">
        {['۱۲٬۰۰۰', '۱۲٬۵۰۰٬۰۰۰٬۰۰۰', '۱۲٬۵۰۰٬۰۰۰٬۰۰۰٬۰۰۰ ریال'].map(text => (
          <View key={text} style={styles.narrow}>
            <FitText variant="heading3">{text}</FitText>
          </View>
        ))}
      </Card>
    </Screen>
  );
}

/**
 * `narrow` has a fixed width and a grey ground, so that text running past its box can be seen.
 * `glyph` is twice as wide as the 32-point icon, to leave room for the one-line name under it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  glyph: { width: 64, alignItems: 'center' },
  tile: { width: 120, height: 72, alignItems: 'center', justifyContent: 'center' },
  narrow: { width: 140, backgroundColor: '#f1f5f9' },
});
