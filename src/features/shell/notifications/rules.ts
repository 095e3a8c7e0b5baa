export interface NotificationMessage {
  userMessageId: string;
  title?: string | null;
  message?: string | null;
  sendDateTime: string;
  isSeen?: boolean;
  isImportant?: boolean;
}

export function countUnread(messages: readonly NotificationMessage[]): number {
  return messages.filter(({ isSeen }) => isSeen !== true).length;
}
