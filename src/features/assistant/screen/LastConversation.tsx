import { Skeleton } from '@/design';

import { AssistantConversation, type AssistantConversationProps } from './AssistantConversation';
import { useAssistantBoot } from '../conversation/boot';

interface LastConversationProps extends Omit<AssistantConversationProps, 'boot'> {
  /** How many new conversations the user has begun on this screen. */
  counter: number;
}

/** Goes on with the conversation that the device remembers, or begins one. */
export function LastConversation({ counter, ...conversation }: LastConversationProps) {
  const { data: boot } = useAssistantBoot(counter);
  return boot ? <AssistantConversation boot={boot} {...conversation} /> : <Skeleton height={200} />;
}
