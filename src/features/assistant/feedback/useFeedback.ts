import { useState } from 'react';

import { messageIndexOf } from '../conversation/messages';
import { deleteFeedback, postFeedback, type Rating } from './service';

export interface Feedback {
  rating: Rating;
  /** In the order in which they were ticked. */
  reasons?: readonly string[];
  comment?: string;
}

/** Sends the ratings of one answer, one after the other, so that the last one wins. */
class RatedAnswer {
  private turn = Promise.resolve();
  private waiting = 0;
  private accepted: Feedback | null = null;

  constructor(private messageIndex: number | undefined) {}

  /** After a refusal, `onRefused` gets the last accepted rating, unless the user has rated again meanwhile. */
  send(sessionId: string, feedback: Feedback | null, onRefused: (accepted: Feedback | null) => void): void {
    this.waiting += 1;
    this.turn = this.turn
      .then(() => this.save(sessionId, feedback))
      .catch(() => this.waiting === 1 && onRefused(this.accepted))
      .then(() => void (this.waiting -= 1));
  }

  private async save(sessionId: string, feedback: Feedback | null): Promise<void> {
    if (feedback) {
      const index = await postFeedback(sessionId, {
        rating: feedback.rating,
        message_index: this.messageIndex,
        reasons: feedback.reasons?.length ? feedback.reasons : undefined,
        comment: feedback.comment || undefined,
      });
      this.messageIndex = index ?? undefined;
    } else {
      await deleteFeedback(sessionId, this.messageIndex);
    }
    this.accepted = feedback;
  }
}

/** The user's ratings by message id. They show at once; after a refusal, the last accepted one returns silently. */
export function useFeedback(getSessionId: () => string | null) {
  const [feedback, setFeedback] = useState<Readonly<Record<string, Feedback | null | undefined>>>({});
  const [answers] = useState(() => new Map<string, RatedAnswer>());

  /** Null withdraws the rating. */
  function rateAnswer(messageId: string, next: Feedback | null) {
    const show = (shown: Feedback | null) => setFeedback(all => ({ ...all, [messageId]: shown }));
    show(next);
    const sessionId = getSessionId();
    if (!sessionId) return;
    const answer = answers.get(messageId) ?? new RatedAnswer(messageIndexOf(messageId));
    answers.set(messageId, answer);
    answer.send(sessionId, next, show);
  }

  return { feedback, rateAnswer };
}
