import type { Change } from '@/patterns';

import { type SupportTicket, ticketNoLabel } from '../../rules';

export interface ActionSheetProps {
  visible: boolean;
  ticket: SupportTicket;
  onClose: () => void;
}

export function sheetTitle(deed: string, { ticketNo }: SupportTicket): string {
  return `${deed} ${ticketNoLabel(ticketNo)}`;
}

/** How a sheet shows its change; closing it meanwhile is allowed. */
export function progressOf({ isBusy, message }: Pick<Change<never>, 'isBusy' | 'message'>) {
  return { busy: isBusy, isLocked: false, failure: message };
}
