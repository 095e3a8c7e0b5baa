/*
 * Draws one movement as a card, with its kind, party, document number and time above the
 * quantities that came in, went out and remained. The date, time and amounts are formatted once,
 * before the markup, and serve both the visible parts and the spoken label, so the two can't
 * disagree.
 */
import { StyleSheet, View } from 'react-native';

import { formatJalaliDate } from '@/core/format/dates';
import { isolateCode } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { AppText, useTheme } from '@/design';
import { Caption, Divider, IconLine, IconTile } from '@/patterns';

import { joined } from '../texts';
import { Quantity } from '../widgets/Quantity';
import { SpokenCard } from '../widgets/SpokenCard';
import { amountText, type CardexRow, movementGlyph, rowTimeText } from './rules';

export function CardexRowCard({ row }: { row: CardexRow }) {
  const { color, space } = useTheme();
  const { type, partyName, factorId } = row.action;
  const date = formatJalaliDate(row.action.date);
  // Empty if the time isn't in the form `09:05`, so both the label and the clock line get an empty
  // text then.
  const time = rowTimeText(row.action);
  // The order on the right must match the names on the left. An amount that is missing or null
  // becomes the placeholder text, so each of the three columns has something to show.
  const [cameIn, wentOut, balance] = [row.import, row.export, row.balance].map(amountText);

  // The document number is only in the visible part, not in the spoken label. An empty `type`
  // shows as the placeholder on the card, while the label gets the raw value.
  return (
    <SpokenCard
      label={joined(
        '، ',
        type,
        date,
        time,
        partyName,
        `وارده ${cameIn}`,
        `صادره ${wentOut}`,
        `مانده ${balance}`,
      )}
      testID="cardex-row"
    >
      <View style={[styles.head, { gap: space[3] }]}>
        <IconTile {...movementGlyph(type)} size={44} />
        <View style={styles.names}>
          <AppText variant="label" numberOfLines={2}>
            {type || MISSING}
          </AppText>
          <Caption text={partyName} tone="secondary" />
          <Caption text={isolateCode(factorId)} numberOfLines={1} />
        </View>
        <View>
          <IconLine icon="calendar-blank-outline" text={date} />
          <IconLine icon="clock-outline" text={time} />
        </View>
      </View>
      <View
        style={[
          styles.quantities,
          { gap: space[2], paddingTop: space[3], borderTopColor: color.borderSubtle },
        ]}
      >
        <Quantity label="وارده" text={cameIn} icon="arrow-down" tone="success" testID="cardex-in" />
        <Divider isUpright />
        <Quantity label="صادره" text={wentOut} icon="arrow-up" tone="danger" testID="cardex-out" />
        <Divider isUpright />
        <Quantity label="مانده" text={balance} icon="cube-outline" tone="accent" testID="cardex-balance" />
      </View>
    </SpokenCard>
  );
}

/**
 * `names` takes the width that the icon and the date column leave over, so long names wrap or are
 * cut there and don't push the date out.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start' },
  names: { flex: 1, alignItems: 'flex-start' },
  quantities: { flexDirection: 'row', borderTopWidth: 1 },
});
