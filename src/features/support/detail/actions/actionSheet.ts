/*
 * Defines the props shared by the action sheets and builds their titles from a deed and the
 * ticket's number.
 */
import { type SupportTicket, ticketNoLabel } from '../../rules';

export interface ActionSheetProps {
  visible: boolean;
  ticket: SupportTicket;
  onClose: () => void;
}

export function sheetTitle(deed: string, { ticketNo }: SupportTicket): string {
  return `${deed} ${ticketNoLabel(ticketNo)}`;
}
