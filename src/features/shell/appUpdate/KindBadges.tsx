/*
 * Draws one coloured badge for each kind of change that a release note contains. `KindBadges`
 * picks the kinds and knows which one is active; `KindBadge` draws it and reports a press. The
 * active kind belongs to the caller, so a press changes nothing here until the caller passes a new
 * `active`.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';
import { Icon, selectedButton } from '@/patterns';

import { kindColors } from './kindColors';
import { KIND_LOOKS, type KindLook, type ReleaseKind, type ReleaseNote } from './rules';

interface KindBadgesProps {
  note: ReleaseNote;
  active?: ReleaseKind | null;
  /**
   * May be left out where the badges only inform; a press then has no effect beyond the dimming.
   */
  onPress?: (kind: ReleaseKind) => void;
}

export function KindBadges({ note, active = null, onPress }: KindBadgesProps) {
  const { space } = useTheme();
  // Goes through the looks and not the items, so each kind appears once and in the fixed order of
  // `KIND_LOOKS`. A note with two bug fixes and a feature gets two badges, the feature first.
  const present = KIND_LOOKS.filter(({ kind }) => note.items.some(item => item.kind === kind));
  return (
    <View style={[styles.row, { gap: space[2] }]}>
      {present.map(look => (
        <KindBadge
          key={look.kind}
          version={note.version}
          look={look}
          active={look.kind === active}
          onPress={() => onPress?.(look.kind)}
        />
      ))}
    </View>
  );
}

interface KindBadgeProps {
  version: string;
  look: KindLook;
  active: boolean;
  onPress: () => void;
}

function KindBadge({ version, look, active, onPress }: KindBadgeProps) {
  const theme = useTheme();
  const { kind, badge, icon, tone } = look;
  const { fg, bg } = kindColors(theme, tone);
  return (
    <Pressable
      testID={`release-badge-${version}-${kind}`}
      accessibilityRole="button"
      accessibilityLabel={badge}
      {...selectedButton(active)}
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [
        styles.badge,
        {
          gap: theme.space[1],
          paddingHorizontal: theme.space[2],
          borderRadius: theme.radius.full,
          backgroundColor: bg,
          borderColor: active ? fg : bg,
          opacity: pressed ? 0.7 : 1,
        },
      ]}
    >
      <Icon name={icon} size={14} color={fg} />
      <AppText variant="caption" style={{ color: fg }}>
        {badge}
      </AppText>
    </Pressable>
  );
}

/**
 * With `box-none` the gaps between the badges take no touches, so a pressable lying behind the row
 * still gets them. The border width is the same for active and inactive badges; only its colour
 * changes, so selecting one doesn't shift the layout.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', pointerEvents: 'box-none' },
  badge: { flexDirection: 'row', alignItems: 'center', minHeight: 26, borderWidth: 1 },
});
