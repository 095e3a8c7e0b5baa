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

/** A conversation's connection to the service, with the state that isn't rendered. */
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

  /** Cards that arrive from now on belong to this message. */
  beginReply(replyId: string): void {
    this.replyId = replyId;
  }

  /** Sends one question at a time: both taps of a double tap arrive before the screen has rendered again. */
  async ask(attachmentIds: readonly string[], send: () => Promise<void>): Promise<void> {
    if (this.isBusy) return;
    this.isBusy = true;
    this.attachmentIds = [...attachmentIds];
    await send();
    this.isBusy = false;
  }
}
