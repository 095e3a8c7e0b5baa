/*
 * Chooses what the assistant tab shows: a notice that it is unavailable, the conversation, or the
 * state of a request that has no data yet. An empty tool list counts as unavailable, since the
 * assistant could do nothing.
 */
import { useState } from 'react';

import { useSession } from '@/core/session/SessionProvider';
import { EmptyState, Screen } from '@/design';
import { NoAnswer, useRenewOnReturn } from '@/patterns';

import { writeStoredSession } from '../conversation/storage';
import { useAssistantCapabilities } from '../queries';
import { LastConversation } from './LastConversation';

export function AssistantScreen() {
  const { user } = useSession();
  const { read, unavailable } = useAssistantCapabilities();
  const [counter, setCounter] = useState(0);
  useRenewOnReturn(read);

  /** The new conversation opens with the stored session, so the old one has to be deleted first. */
  async function newConversation() {
    await writeStoredSession(user?.userId, null);
    // The counter is part of the key of LastConversation, so raising it mounts a fresh one and
    // drops the old state. Another user id in the key has the same effect.
    setCounter(counter + 1);
  }

  return (
    <Screen testID="screen-assistant" insetTop={false} scroll={false}>
      {unavailable || read.data?.tools.length === 0 ? (
        <EmptyState
          title="دستیار در دسترس نیست"
          description="دستیار برای این کسب‌وکار یا حساب شما فعال نیست."
          testID="assistant-unavailable"
        />
      ) : read.data ? (
        <LastConversation
          key={`${user?.userId} ${counter}`}
          counter={counter}
          capabilities={read.data}
          onNewConversation={() => void newConversation()}
        />
      ) : (
        <NoAnswer read={read} heights={[140]} failureText="دریافت وضعیت دستیار انجام نشد." hasOwnWords />
      )}
    </Screen>
  );
}
