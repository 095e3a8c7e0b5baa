/*
 * Saves or withdraws the rating of one answer in a session. Refused requests are thrown as errors,
 * with a fallback text of their own.
 */
import { assistantFetch } from '../assistantFetch';
import { postJson, refusalOf } from '../service';

export type Rating = 'like' | 'dislike';

interface FeedbackBody {
  rating: Rating;
  message_index?: number;
  reasons?: readonly string[];
  comment?: string;
}

const NOT_SAVED = 'ثبت بازخورد انجام نشد.';

const pathOf = (sessionId: string) => `sessions/${encodeURIComponent(sessionId)}/feedback`;

/** Returns the service's index of the rated answer. */
export async function postFeedback(sessionId: string, body: FeedbackBody): Promise<number | null> {
  const response = await postJson(pathOf(sessionId), body);
  if (!response.ok) throw await refusalOf(response, NOT_SAVED);
  // If the reply has no numeric index, the one that was sent is returned, or null if there was
  // none.
  const index: unknown = (await response.json())?.message_index;
  return typeof index === 'number' ? index : (body.message_index ?? null);
}

export async function deleteFeedback(sessionId: string, messageIndex?: number): Promise<void> {
  // Compared with undefined because 0 is a valid index: it gives '?messageIndex=0'.
  const query = messageIndex === undefined ? '' : `?messageIndex=${messageIndex}`;
  const response = await assistantFetch(pathOf(sessionId) + query, { method: 'DELETE' });
  if (!response.ok) throw await refusalOf(response, NOT_SAVED);
}
