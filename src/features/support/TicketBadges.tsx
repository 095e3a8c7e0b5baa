import { StyleSheet, View } from 'react-native';

import { Badge, useTheme } from '@/design';

import type { TicketHead } from './rules';
import { APPROVAL_TONE, PRIORITY_TONE, STATUS_TONE, toneOf } from './states';

interface TicketBadgesProps {
  ticket: TicketHead;
  statusTitle?: string | null;
  approvalTitle?: string | null;
}

export function TicketBadges({ ticket, statusTitle, approvalTitle }: TicketBadgesProps) {
  const { space } = useTheme();
  const { statusId, approvalStateId, priorityId, priorityTitle } = ticket;
  return (
    <View style={[styles.badges, { gap: space[2] }]}>
      {!!statusTitle && (
        <Badge testID="ticket-status" label={statusTitle} tone={toneOf(STATUS_TONE, statusId)} />
      )}
      {!!approvalTitle && <Badge label={approvalTitle} tone={toneOf(APPROVAL_TONE, approvalStateId)} />}
      {!!priorityTitle && (
        <Badge label={`اولویت: ${priorityTitle}`} tone={toneOf(PRIORITY_TONE, priorityId)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ badges: { flexDirection: 'row', flexWrap: 'wrap' } });
