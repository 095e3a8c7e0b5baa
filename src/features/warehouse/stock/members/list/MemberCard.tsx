/*
 * Draws one member as a card with initials, name, role badge and joining date. The card itself
 * isn't pressable; the button at its end calls onMore, and the parent decides what opens.
 */
import { StyleSheet, View } from 'react-native';

import { formatJalaliDate } from '@/core/format/dates';
import { MISSING } from '@/core/format/money';
import { AppText, Avatar, Badge, useTheme } from '@/design';
import { cardSurface, SquareButton } from '@/patterns';

import { initialsOf, nameOf, roleOf, ROLES, type WarehouseMember } from '../rules';

export function MemberCard({ member, onMore }: { member: WarehouseMember; onMore: () => void }) {
  const theme = useTheme();
  const { space } = theme;
  // Can be empty. The card then shows MISSING in its place, and the date is likewise left out when
  // the member has none.
  const name = nameOf(member);
  // Built from the user's id, and extended with '-more' for the button.
  const testID = `member-${member.ownerUserInfoId}`;

  return (
    <View
      testID={testID}
      style={[cardSurface(theme), styles.row, { gap: space[3], padding: space[3], paddingEnd: space[1] }]}
    >
      <Avatar initials={initialsOf(member)} size={44} />
      <View style={[styles.texts, { gap: space[1] }]}>
        <AppText variant="label" numberOfLines={1}>
          {name || MISSING}
        </AppText>
        <View style={[styles.row, styles.facts, { columnGap: space[2] }]}>
          <Badge {...ROLES[roleOf(member)]} />
          {!!member.insertDate && (
            <AppText variant="caption" tone="muted">
              {`عضو از ${formatJalaliDate(member.insertDate)}`}
            </AppText>
          )}
        </View>
      </View>
      <SquareButton
        icon="dots-vertical"
        label={`عملیات ${name}`}
        onPress={onMore}
        testID={`${testID}-more`}
      />
    </View>
  );
}

/**
 * The texts take the width between the avatar and the button. The facts may wrap, so on a narrow
 * card the date moves below the badge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  facts: { flexWrap: 'wrap' },
});
