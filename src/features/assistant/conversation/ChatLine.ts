import type { ConversationProvider } from '@qandor/conversation';

import { createAssistantProvider, type ProviderCallbacks } from '../stream/provider';
import type { AssistantCard } from './cards';
import { noteCardOf } from './cart';

interface LineListeners extends Pick<
  ProviderCallbacks,
  'onSessionId' | 'onActivity' | 'onCartEvent' | 'onFailure'
> {
  onCard: (replyId: string, card: AssistantCard) => void;
}

/** One conversation's line to the service, with what it must remember between questions and nobody draws. */
export class ChatLine {
  readonly provider: ConversationProvider;
  private attachmentIds: string[] = [];
  private replyId = '';
  private isBusy = false;

  constructor(
    private sessionId: string | null,
    { onSessionId, onCard, onCartEvent, ...listeners }: LineListeners,
  ) {
    this.provider = createAssistantProvider({
      ...listeners,
      getSessionId: this.getSessionId,
      takeAttachmentIds: () => this.attachmentIds.splice(0),
      onSessionId: id => {
        if (id === this.sessionId) return;
        this.sessionId = id;
        onSessionId(id);
      },
      onCard: card => onCard(this.replyId, card),
      onCartEvent: event => {
        onCartEvent(event);
        onCard(this.replyId, noteCardOf(event));
      },
    });
  }

  readonly getSessionId = (): string | null => this.sessionId;

  /** From now on, cards belong under this message. */
  beginReply(replyId: string): void {
    this.replyId = replyId;
  }

  /** One question at a time: both taps of a double tap arrive before the screen knows of the first. */
  async ask(attachmentIds: readonly string[], send: () => Promise<void>): Promise<void> {
    if (this.isBusy) return;
    this.isBusy = true;
    this.attachmentIds = [...attachmentIds];
    await send();
    this.isBusy = false;
  }
}
