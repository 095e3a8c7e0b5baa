import {
  AssistantRateLimitError,
  AssistantRequestError,
  AssistantUnavailableError,
  connectionLost,
  errorMessageOf,
  NO_ANSWER,
  retryAfterSeconds,
} from '../errors';
import { postJson, refusalOf } from '../service';
import { type AssistantStreamEvent, readSseEvents } from './events';

interface Question {
  message: string;
  /** Null for the first question of a conversation. */
  sessionId: string | null;
  attachmentIds: readonly string[];
  signal: AbortSignal;
}

export async function* streamReply({
  message,
  sessionId,
  attachmentIds,
  signal,
}: Question): AsyncGenerator<AssistantStreamEvent> {
  const sent = {
    message,
    ...(sessionId && { sessionId }),
    ...(attachmentIds.length > 0 && { attachmentIds }),
  };
  const response = await postJson('messages', sent, signal);
  const { status, ok, headers } = response;

  if (status === 404) throw new AssistantUnavailableError();
  if (status === 429) {
    throw new AssistantRateLimitError(
      await errorMessageOf(response, 'پیام‌های زیادی فرستاده‌اید؛ چند لحظه صبر کنید.'),
      retryAfterSeconds(headers.get('Retry-After')),
    );
  }
  if (status === 503) throw await refusalOf(response, 'دستیار در دسترس نیست؛ کمی بعد دوباره امتحان کنید.');
  if (!ok) throw await refusalOf(response);
  if (!response.body) throw new AssistantRequestError(NO_ANSWER, status);

  let isReply = false;
  for await (const event of readSseEvents(response.body, signal)) {
    isReply = true;
    yield event;
  }
  // A sign-in page, such as a hotel's, answers every request with 200.
  if (!isReply && !signal.aborted) throw connectionLost();
}
