/*
 * Shows one role of a counterparty as a box with an icon, a name and badges, followed by its
 * balance, turnover and accounts. isVisible drives the look: a hidden role keeps the top row in
 * muted colours, marked inactive, and loses everything below it. The accounts are left to
 * RoleAccounts, which may render nothing.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, Badge, type FA_ICONS, useTheme } from '@/design';
import { AmountFigure, FactRow, ItemBox, Row } from '@/patterns';

import { RoundIcon } from '../../RoundIcon';
import { balanceTone, countOf, moneyOf, roleBalanceOf, textOf } from '../display';
import { Note } from '../parts/Note';
import type { CounterpartyRole } from '../records';
import { RoleAccounts } from './RoleAccounts';

/**
 * Keyed by the role number. The undefined in the value type makes the compiler ask for a fallback,
 * so a role outside 1 to 3 gets the 'grip' icon.
 */
const ROLE_ICONS: Record<number, keyof typeof FA_ICONS | undefined> = { 1: 'user', 2: 'store', 3: 'users' };

export function RoleItem({ role }: { role: CounterpartyRole }) {
  const { color, space } = useTheme();
  // The "no activity" note needs a visible, linked role and hasActivity to be exactly false. If
  // that flag is null or undefined, the activity is unknown and no note appears.
  const { isVisible, isLinked, hasActivity, balanceTypeDesc } = role;

  // A missing balanceTypeDesc gives the "no balance" badge without a tone. Year turnovers that are
  // null or undefined are shown as '0', so their rows always have an amount before the unit.
  return (
    <ItemBox
      testID={`counterparty-role-${role.role}`}
      style={!isVisible && { backgroundColor: color.bgSurfaceSunken }}
    >
      <Row canWrap>
        <View style={!isVisible && styles.inactive}>
          <RoundIcon
            icon={ROLE_ICONS[role.role] ?? 'grip'}
            tone={isVisible ? 'accent' : 'neutral'}
            size={40}
          />
        </View>
        <View style={styles.names}>
          <AppText variant="label" tone={isVisible ? 'primary' : 'secondary'}>
            {textOf(role.roleDesc)}
          </AppText>
          {!!isVisible && !!isLinked && hasActivity === false && <Note text="بدون گردش" />}
        </View>
        <View style={[styles.badges, { gap: space[1] }]}>
          <Badge label={isVisible ? 'فعال' : 'غیرفعال'} tone={isVisible ? 'success' : 'neutral'} />
          {balanceTypeDesc ? (
            <Badge label={textOf(balanceTypeDesc)} tone={balanceTone(role.balanceType)} />
          ) : (
            <Badge label="بدون مانده" />
          )}
        </View>
      </Row>
      {!!isVisible && (
        <>
          <View testID={`counterparty-role-${role.role}-balance`}>
            <AmountFigure value={roleBalanceOf(role)} unit="ریال" variant="heading3" />
          </View>
          <FactRow label="تعداد تراکنش" value={countOf(role.transactionCount)} isRuled />
          <FactRow label="گردش سال: بستانکار" value={`${moneyOf(role.yearCreditTurnover ?? '0')} ریال`} />
          <FactRow label="گردش سال: بدهکار" value={`${moneyOf(role.yearDebitTurnover ?? '0')} ریال`} />
          <FactRow label="آخرین تراکنش" value={textOf(role.lastTransactionDateStr)} />
          <RoleAccounts role={role} />
        </>
      )}
    </ItemBox>
  );
}

/**
 * The names start at a width of 72 and take the free space. If the badges wrap onto a line of
 * their own, the automatic start margin pushes them to its end.
 */
const styles = StyleSheet.create({
  inactive: { opacity: 0.7 },
  names: { flexGrow: 1, flexBasis: 72 },
  badges: { flexDirection: 'row', marginStart: 'auto' },
});
