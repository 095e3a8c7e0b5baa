/*
 * Draws the top of a list card: an icon or a checkbox, then the title with its badges and a
 * subtitle, and the date and time at the end. The titles take the width that the other two leave.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatJalaliDateTime } from '@/core/format/dates';
import { AppText, type GlyphName, useTheme } from '@/design';
import { Caption, Icon, IconTile } from '@/patterns';

interface CardHeadProps {
  icon: GlyphName;
  /** Set while the user selects rows: a checkbox then replaces the icon. */
  isChecked?: boolean;
  /** The title and its badges. */
  children: ReactNode;
  subtitle?: string | null;
  /**
   * Formatted as a Jalali date and time, on two lines. Whichever part comes out empty is left out.
   */
  moment: string | null | undefined;
}

export function CardHead({ icon, isChecked, children, subtitle, moment }: CardHeadProps) {
  const { color, iconSize, space } = useTheme();
  const { date, time } = formatJalaliDateTime(moment);

  // The check is against undefined because false has a meaning of its own: it shows an empty
  // checkbox, while undefined shows the icon.
  return (
    <View style={[styles.head, { gap: space[2] }]}>
      {isChecked === undefined ? (
        <IconTile icon={icon} size={36} />
      ) : (
        <View style={styles.mark}>
          <Icon
            name={isChecked ? 'checkbox-marked' : 'checkbox-blank-outline'}
            size={iconSize.xl}
            color={isChecked ? color.accentDefault : color.textMuted}
          />
        </View>
      )}
      <View style={styles.titles}>
        <View style={[styles.title, { columnGap: space[2], rowGap: space[1] }]}>{children}</View>
        <Caption text={subtitle} tone="secondary" numberOfLines={1} />
      </View>
      <View style={styles.moment}>
        {[date, time].filter(Boolean).map(text => (
          <AppText key={text} variant="caption" tone="muted">
            {text}
          </AppText>
        ))}
      </View>
    </View>
  );
}

/**
 * `mark` has the same 36 by 36 size as the icon tile, so the titles don't move when selecting
 * starts.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start' },
  mark: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  titles: { flex: 1, gap: 2 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  moment: { alignItems: 'flex-end' },
});
