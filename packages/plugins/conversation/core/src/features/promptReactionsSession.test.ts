/*
 * Checks three small features of a conversation side by side: submitting the prompt, toggling a
 * reaction, and setting the status of a session. The hooks run in a test renderer, while the
 * reaction function is called directly.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { ConversationMessage } from '../records';
import { useConversationPrompt } from './prompt';
import { toggleReaction } from './reactions';
import { useConversationSession } from './session';

it('submits the trimmed prompt and empties it, but leaves blanks alone', () => {
  const onSubmit = jest.fn();
  const onPromptValueChange = jest.fn();
  const { result } = renderHook(() =>
    useConversationPrompt({ defaultPromptValue: '   ', onSubmit, onPromptValueChange }),
  );

  act(() => result.current.submit());
  expect(result.current.promptValue).toBe('   ');

  // Typing and submitting are in separate act calls, because submit reads the text of the latest
  // render.
  act(() => result.current.setPromptValue('  hi  '));
  act(() => result.current.submit());
  // Comparing the whole list of calls also proves that the earlier blank submit didn't reach the
  // handler.
  expect(onSubmit.mock.calls).toEqual([['hi']]);
  expect(onPromptValueChange).toHaveBeenLastCalledWith('', { source: 'submit' });
});

it('adds a reaction and takes it back', () => {
  const message: ConversationMessage = {
    id: 'm',
    participantId: 'p',
    createdAt: '',
    status: 'complete',
    parts: [],
  };
  const once = toggleReaction(message, '👍', 'p');
  const twice = toggleReaction(once, '👍', 'q');

  // A second participant joins the existing entry instead of making another for the same emoji.
  expect(twice.reactions).toEqual([{ emoji: '👍', participantIds: ['p', 'q'] }]);
  // Starts from the message with one participant, so the entry disappears when that one leaves.
  expect(toggleReaction(once, '👍', 'p').reactions).toEqual([]);
  // The original message must stay untouched by the toggles above.
  expect(message).not.toHaveProperty('reactions');
});

it('keeps a status that is set before there is a record', () => {
  const { result } = renderHook(() => useConversationSession({}));
  act(() => result.current.setStatus('active'));
  expect(result.current.session).toEqual({ status: 'active' });
});
