/*
 * Draws one ticket of the list as a pressable card: number and date, title, subject, badges and,
 * if there is one, the reason of a rejection. It reads nothing from the server. The row and the
 * approval titles come from the list, which also decides what a press does.
 */
import { StyleSheet } from 'react-native';

import { formatJalaliDate } from '@/core/format/dates';
import { MISSING } from '@/core/format/money';
import { AppText, useTheme } from '@/design';
import { Caption, Icon, PressableCard, Row } from '@/patterns';

import { ticketNoLabel, type TicketRow, type Titles } from '../rules';
import { TicketBadges } from '../TicketBadges';

interface TicketCardProps {
  row: TicketRow;
  /** The titles of the approval states, which the row doesn't contain. */
  approvalLabels: Titles;
  onPress: () => void;
}

export function TicketCard({ row, approvalLabels, onPress }: TicketCardProps) {
  const { color, iconSize } = useTheme();
  const number = ticketNoLabel(row.ticketNo);
  // Drops a missing part before joining, so that the separator only stands between two titles. A
  // system without a category gives the system's name alone.
  const subject = [row.systemName, row.categoryTitle].filter(Boolean).join(' / ');

  // The spoken label needs its own fallbacks, as a template would read out a missing title as
  // "null" or "undefined". An empty status is replaced too, because of the || operator.
  return (
    <PressableCard
      testID={`ticket-${row.ticketId}`}
      label={`درخواست ${number}، ${row.title ?? ''}، وضعیت ${row.statusTitle || MISSING}`}
      onPress={onPress}
    >
      <Row gap={1}>
        <AppText variant="label" tone="secondary" style={styles.number}>
          {number}
        </AppText>
        <AppText variant="caption" tone="muted">
          {formatJalaliDate(row.insertDate)}
        </AppText>
        <Icon name="chevron-left" size={iconSize.md} color={color.textMuted} />
      </Row>
      <AppText variant="heading5" numberOfLines={2}>
        {row.title}
      </AppText>
      <Caption text={subject} numberOfLines={1} />
      <TicketBadges
        ticket={row}
        statusTitle={row.statusTitle}
        approvalTitle={approvalLabels[row.approvalStateId ?? '']}
      />
      {!!row.rejectReason && (
        <AppText variant="caption" tone="danger" numberOfLines={2}>
          {`علت عدم تایید: ${row.rejectReason}`}
        </AppText>
      )}
    </PressableCard>
  );
}

/**
 * The number takes the free width of its row, which pushes the date and the arrow to the other
 * end.
 */
const styles = StyleSheet.create({ number: { flex: 1 } });
