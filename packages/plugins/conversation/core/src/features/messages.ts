/*
 * Holds the message list through useControllableState and offers three ways to change it. Each
 * change is a function from the current list to a new one, and comes with a meta that names its
 * source and the message concerned. Existing lists and messages are not modified in place.
 */
import { useCallback } from 'react';

import type { ChangeMeta, ConversationMessage } from '../records';
import { useControllableState } from '../useControllableState';

export interface ConversationMessagesOptions {
  messages?: ConversationMessage[];
  defaultMessages?: ConversationMessage[];
  onMessagesChange?: (messages: ConversationMessage[], meta?: ChangeMeta) => void;
}

export interface ConversationMessages {
  messages: ConversationMessage[];
  addMessage: (message: ConversationMessage, meta?: ChangeMeta) => void;
  updateMessage: (
    messageId: string,
    updater: (message: ConversationMessage) => ConversationMessage,
    meta?: ChangeMeta,
  ) => void;
  removeMessage: (messageId: string) => void;
}

/** A conversation's messages, oldest first. */
export function useConversationMessages(options: ConversationMessagesOptions = {}): ConversationMessages {
  const [messages, setMessages] = useControllableState({
    value: options.messages,
    defaultValue: options.defaultMessages ?? [],
    onChange: options.onMessagesChange,
    warnOnSwitchKey: 'conversation-messages-controlled-switch',
  });

  // Appends without sorting or looking for the same id, so the caller has to add messages in order
  // of time. A given meta replaces the default as a whole, so it should carry its own messageId.
  const addMessage = useCallback<ConversationMessages['addMessage']>(
    (message, meta = { source: 'send', messageId: message.id }) =>
      setMessages(current => [...current, message], meta),
    [setMessages],
  );

  // The other messages stay the same objects. With an unknown id, the updater isn't called and the
  // new list has the same contents.
  const updateMessage = useCallback<ConversationMessages['updateMessage']>(
    (messageId, updater, meta = { source: 'stream', messageId }) =>
      setMessages(
        current => current.map(message => (message.id === messageId ? updater(message) : message)),
        meta,
      ),
    [setMessages],
  );

  const removeMessage = useCallback<ConversationMessages['removeMessage']>(
    messageId =>
      setMessages(current => current.filter(message => message.id !== messageId), {
        source: 'delete',
        messageId,
      }),
    [setMessages],
  );

  return { messages, addMessage, updateMessage, removeMessage };
}
