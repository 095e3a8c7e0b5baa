import { Skeleton } from '@/design';

import { useAssistantBoot } from '../conversation/boot';
import { RegistrationKeeper } from '../receipt/KeptRegistrations';
import { AssistantConversation, type AssistantConversationProps } from './AssistantConversation';

interface LastConversationProps extends Omit<AssistantConversationProps, 'boot'> {
  /** How many new conversations the user has begun on this screen. */
  counter: number;
}

/** Continues the conversation that is stored on the device, or begins a new one. */
export function LastConversation({ counter, ...conversation }: LastConversationProps) {
  const { data: boot } = useAssistantBoot(counter);
  if (!boot) return <Skeleton height={200} />;
  return (
    <RegistrationKeeper>
      <AssistantConversation boot={boot} {...conversation} />
    </RegistrationKeeper>
  );
}
