/*
 * Draws one version in the timeline: a mark at the side, a head with version and date, and a card
 * with badges that opens the details. `ReleaseRow` holds both pieces of state, whether it is open
 * and which kind is filtered. The head and the pressable behind the card's content share `toggle`,
 * while a badge goes through `toggleKind`. `TimelineMark` and `ReleaseHead` only draw what they
 * are given.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { formatJalaliDate } from '@/core/format/dates';
import { toPersianDigits } from '@/core/format/digits';
import { AppText, Card, useTheme } from '@/design';
import { Icon } from '@/patterns';

import { KindBadges } from './KindBadges';
import { ReleaseDetails } from './ReleaseDetails';
import type { ReleaseKind, ReleaseNote } from './rules';

interface ReleaseRowProps {
  note: ReleaseNote;
  latest: boolean;
  last: boolean;
}

export function ReleaseRow({ note, latest, last }: ReleaseRowProps) {
  const { iconSize, color, space } = useTheme();
  // `latest` counts only at the first render: the newest version starts open, and a later change
  // of the prop neither opens nor closes the row.
  const [isExpanded, setIsExpanded] = useState(latest);
  // Null shows every kind. `toggle` leaves this alone, so a row that is closed and opened again
  // keeps its filter.
  const [onlyKind, setOnlyKind] = useState<ReleaseKind | null>(null);
  const toggle = () => setIsExpanded(!isExpanded);

  // A badge always opens the row, even when the press clears the filter. On a closed row, pressing
  // "feature" opens it with features only; a second press shows all changes, and pressing "bugfix"
  // instead would switch the filter. The badges themselves get the whole note, so the other kinds
  // stay within reach.
  function toggleKind(kind: ReleaseKind) {
    setIsExpanded(true);
    setOnlyKind(kind === onlyKind ? null : kind);
  }

  return (
    <View style={[styles.row, { gap: space[3] }]}>
      <TimelineMark latest={latest} last={last} />
      <View style={[styles.content, { gap: space[2], paddingBottom: last ? 0 : space[5] }]}>
        <ReleaseHead note={note} expanded={isExpanded} onPress={toggle} />
        <Card>
          {/* Lies behind the badges, because a screen reader can't reach a button inside a button. */}
          <Pressable
            testID={`release-${note.version}`}
            accessibilityRole="button"
            accessibilityLabel={isExpanded ? 'بستن تغییرات' : 'باز کردن تغییرات'}
            aria-expanded={isExpanded}
            onPress={toggle}
            style={StyleSheet.absoluteFill}
          />
          <View style={[styles.badges, { gap: space[2] }]}>
            <View style={[styles.content, styles.pressedThrough]}>
              <KindBadges note={note} active={onlyKind} onPress={toggleKind} />
            </View>
            <View style={styles.untouchable}>
              <Icon
                name={isExpanded ? 'chevron-up' : 'chevron-down'}
                size={iconSize.md}
                color={color.textMuted}
              />
            </View>
          </View>
          {!isExpanded && note.items.length > 0 && (
            <View style={styles.untouchable}>
              <AppText variant="label" tone="secondary" numberOfLines={1}>
                {note.items[0].text}
              </AppText>
            </View>
          )}
        </Card>
        {isExpanded && (
          <Card>
            <ReleaseDetails items={note.items.filter(({ kind }) => !onlyKind || kind === onlyKind)} />
          </Card>
        )}
      </View>
    </View>
  );
}

/**
 * The line to the next dot is left out on the last row, where nothing follows.
 */
function TimelineMark({ latest, last }: { latest: boolean; last: boolean }) {
  const { color } = useTheme();
  return (
    <View style={styles.mark}>
      <View style={[styles.dot, { backgroundColor: latest ? color.accentDefault : color.borderDefault }]} />
      {!last && <View style={[styles.line, { backgroundColor: color.borderDefault }]} />}
    </View>
  );
}

interface ReleaseHeadProps {
  note: ReleaseNote;
  expanded: boolean;
  onPress: () => void;
}

function ReleaseHead({ note, expanded, onPress }: ReleaseHeadProps) {
  const { color, controlHeight, iconSize, radius, space } = useTheme();
  const title = `نسخه ${toPersianDigits(note.version)}`;
  return (
    <Pressable
      testID={`release-head-${note.version}`}
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-expanded={expanded}
      onPress={onPress}
      style={[styles.head, { gap: space[2], minHeight: controlHeight.md }]}
    >
      <View
        style={{
          paddingHorizontal: space[3],
          paddingVertical: space[1],
          borderRadius: radius.full,
          backgroundColor: color.accentSubtle,
        }}
      >
        <AppText variant="label" tone="accent">
          {title}
        </AppText>
      </View>
      <View style={[styles.head, { gap: space[1] }]}>
        <Icon name="calendar-outline" size={iconSize.xs} color={color.textMuted} />
        <AppText variant="caption" tone="muted">
          {formatJalaliDate(note.publishedAt)}
        </AppText>
      </View>
    </Pressable>
  );
}

/**
 * Sets the width of the mark's column as well as the dot's size, so the two stay aligned. Half of
 * it, 6, as the radius makes the dot round.
 */
const DOT = 12;

/**
 * The two 14s belong together: each dot starts 14 below the top of its row, so the line has to run
 * 14 past the end of its own row to meet the next dot. In the card, `untouchable` and the
 * `box-none` styles let touches fall through to the pressable behind, while the badges keep their
 * own. Without them, taps on the chevron, the preview text or the free space would not toggle the
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  content: { flex: 1, minWidth: 0 },
  badges: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  pressedThrough: { pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  mark: { width: DOT, alignItems: 'center', paddingTop: 14 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  line: { flex: 1, width: 2, marginBottom: -14 },
});
