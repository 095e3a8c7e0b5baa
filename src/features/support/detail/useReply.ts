import { useState } from 'react';

import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { bodyText, documentFromText } from '../blockDocument';
import { usePhotos } from '../photos/usePhotos';
import { supportKeys } from '../queries';
import type { SupportPhoto, TicketMessage } from '../rules';
import { fetchSupportConversation, replyToSupportTicket } from '../service';

interface Reply {
  text: string;
  photos: readonly SupportPhoto[];
}

/** The reply that the user is writing. It's kept outside of its box, so that a look at the history doesn't lose it. */
export function useReply(ticketId: string, isBoxShown: boolean) {
  const [text, setText] = useState('');
  const photoDraft = usePhotos();
  const [isTried, setIsTried] = useState(false);
  const { photos } = photoDraft;
  const isEmpty = text.trim() === '' && photos.length === 0;

  const sending = useReplySupportTicket(ticketId, {
    failureAs: isBoxShown ? 'message' : 'toast',
    onDone: () => {
      setText('');
      photoDraft.clear();
    },
  });

  function send() {
    setIsTried(isEmpty);
    if (!isEmpty) void sending.run({ text, photos });
  }

  return {
    text,
    setText,
    photoDraft,
    isEmpty,
    problem: isTried && isEmpty ? 'متن پاسخ را بنویسید یا عکسی پیوست کنید.' : undefined,
    failure: sending.message,
    isBusy: sending.isBusy,
    send,
  };
}

export type ReplyDraft = ReturnType<typeof useReply>;

function useReplySupportTicket(ticketId: string, handlers: ChangeHandlers<Reply>) {
  const shop = useShopId();
  return useChange(
    {
      key: [...supportKeys.conversation(shop, ticketId), 'reply'],
      title: 'ارسال پاسخ',
      send: ({ text, photos }: Reply) => replyToSupportTicket(ticketId, text, photos),
      // A reply with another text or other photos is a new one.
      thingOf: reply => reply,
      async noteBefore() {
        const { messages } = await fetchSupportConversation(ticketId);
        return messages.map(({ ticketMessageId }) => ticketMessageId);
      },
      async hasArrived(reply, before) {
        const { messages } = await fetchSupportConversation(ticketId);
        return messages.some(message => !before.includes(message.ticketMessageId) && isReply(message, reply));
      },
      // Without the list of tickets: the user would have to wait for it before the next reply.
      stale: [
        supportKeys.ticket(shop, ticketId),
        supportKeys.conversation(shop, ticketId),
        supportKeys.history(shop, ticketId),
      ],
    },
    handlers,
  );
}

function isReply(message: TicketMessage, { text, photos }: Reply): boolean {
  const isSameText = bodyText(message) === bodyText({ bodyDocument: documentFromText(text) });
  return !message.isFromSupport && isSameText && message.attachments.length === photos.length;
}
