/*
 * Runs the streaming hook together with the message and typing hooks, and checks what a screen
 * would see: texts, statuses, ids and who is typing. The first test runs twice, once with the
 * message list inside the hook and once with it in the screen's own state. Where a test needs a
 * stream that fails or ends oddly, a hand-written generator takes the place of the mock's stream.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { StrictMode, useState } from 'react';

import type { ConversationProvider, StreamChunk } from '../provider';
import type { ConversationMessage, ConversationSession } from '../records';
import { useConversationMessages, type ConversationMessagesOptions } from './messages';
import { createMockConversationProvider } from './mock-provider';
import { useConversationStreaming } from './streaming';
import { useConversationTyping } from './typing';

const session: ConversationSession = { id: 's', status: 'active', participants: [], messages: [] };

/**
 * Wires the hooks as a screen would. Without `list`, the message hook keeps the messages itself.
 */
function useConversation(provider: ConversationProvider, list?: ConversationMessagesOptions) {
  const { messages, addMessage, updateMessage } = useConversationMessages(list);
  const { typingParticipantIds, setTyping } = useConversationTyping();
  const streaming = useConversationStreaming({
    provider,
    session,
    userParticipantId: 'me',
    assistantParticipantId: 'agent',
    addMessage,
    updateMessage,
    setTyping,
  });
  return { ...streaming, messages, typingParticipantIds };
}

/**
 * Each change goes out through the callback and comes back as a prop with the next render, so
 * updates between two renders can't rely on the prop.
 */
function useOwnedConversation(provider: ConversationProvider) {
  const [messages, setMessages] = useState<ConversationMessage[]>([]);
  return useConversation(provider, { messages, onMessagesChange: setMessages });
}

/**
 * Reads the first part only, which is where the streaming hook puts the text.
 */
function textOf({ parts: [part] }: ConversationMessage): string {
  return part.type === 'text' ? part.text : '';
}

/**
 * The mock still supplies the rest, including the capabilities.
 */
function providerOf(streamMessage: () => AsyncIterable<StreamChunk>): ConversationProvider {
  return { ...createMockConversationProvider(), streamMessage };
}

describe.each([
  ['a list of its own', useConversation],
  ['a list that the screen owns', useOwnedConversation],
])('a conversation with %s', (_, useIt) => {
  it('answers, stops in the middle of a reply, and answers again', async () => {
    const provider = createMockConversationProvider({ chunkDelayMs: 20 });
    const { result } = renderHook(() => useIt(provider), { wrapper: StrictMode });
    // Taken once and used to the end, although the hook renders many times in between. The last
    // check of this test confirms that they are still the same functions.
    const { sendMessage, stopGeneration } = result.current;

    await act(() => sendMessage('hi there'));

    // Long enough to be stopped before its end, even on a slow machine.
    const question = `one${' more'.repeat(200)} end`;
    // The promise is kept instead of awaited, because waiting for it would wait for the whole
    // reply, and nothing could be checked or stopped midway.
    let stopped = Promise.resolve();
    act(() => {
      stopped = sendMessage(question);
    });
    expect(result.current).toMatchObject({ isStreaming: true, typingParticipantIds: ['agent'] });
    // Messages 0 and 1 are the first exchange and 2 is the question, so 3 is the reply in
    // progress. The short interval notices its first text early.
    await waitFor(() => expect(textOf(result.current.messages[3])).toContain('one'), { interval: 1 });
    stopGeneration();
    await act(() => stopped);
    expect(result.current).toMatchObject({ isStreaming: false, typingParticipantIds: [] });

    await act(() => sendMessage('still there?'));

    const { messages } = result.current;
    // The pattern for the stopped reply has no room for ` end`, so a reply that ran to its end
    // would fail here.
    expect(messages.map(textOf)).toEqual([
      'hi there',
      'Echo: hi there',
      question,
      expect.stringMatching(/^Echo: one( more)*$/),
      'still there?',
      'Echo: still there?',
    ]);
    expect(messages.every(({ status }) => status === 'complete')).toBe(true);
    // Three exchanges of two messages each need six different ids.
    expect(new Set(messages.map(({ id }) => id)).size).toBe(6);
    expect(result.current).toMatchObject({ sendMessage, stopGeneration });
  });
});

// The middle column decides how the stream ends after two chunks. Only a real `Error` passes on
// its own message; the other two endings get the fixed text.
it.each([
  ['breaks off', () => Promise.reject(new Error('line lost')), 'line lost'],
  ['fails without an error object', () => Promise.reject('?'), 'Failed to generate a reply.'],
  ['ends without a last chunk', () => Promise.resolve(), 'Failed to generate a reply.'],
])('keeps the text of a reply that %s, as an error', async (_, end, errorMessage) => {
  const provider = providerOf(async function* () {
    yield { delta: 'half', done: false };
    yield { delta: ' an answer', done: false };
    await end();
  });
  const { result } = renderHook(() => useConversation(provider));

  await act(() => result.current.sendMessage('hi'));

  const [question, reply] = result.current.messages;
  expect(question.status).toBe('complete');
  // The failure changes the status and adds the message, but the text that had arrived stays.
  expect(reply).toMatchObject({ status: 'error', errorMessage, parts: [{ text: 'half an answer' }] });
  expect(result.current).toMatchObject({ isStreaming: false, typingParticipantIds: [] });
});

it('closes the stream after the last chunk', async () => {
  // Leaving a `for await` loop early calls the generator's `return`, which runs its `finally`
  // block. The second chunk is never asked for.
  const release = jest.fn();
  const provider = providerOf(async function* () {
    try {
      yield { delta: 'all', done: true };
      yield { delta: ' and more', done: false };
    } finally {
      release();
    }
  });
  const { result } = renderHook(() => useConversation(provider));

  await act(() => result.current.sendMessage('hi'));

  expect(release).toHaveBeenCalledTimes(1);
  expect(textOf(result.current.messages[1])).toBe('all');
});

it('replaces the placeholder with a reply that arrives as a whole', async () => {
  const mock = createMockConversationProvider();
  // Sends the hook down its other path, where it awaits `sendMessage` instead of reading a stream.
  const provider = { ...mock, capabilities: { ...mock.capabilities, streaming: false } };
  const { result } = renderHook(() => useOwnedConversation(provider));

  await act(() => result.current.sendMessage('', [{ type: 'markdown', markdown: '**hi**' }]));

  // Matching an array also checks its length, so the reply can't have been added as a third
  // message. The empty text still takes the first part, ahead of the markdown.
  expect(result.current.messages).toMatchObject([
    { id: expect.stringMatching(/^user-/), parts: [{ text: '' }, { markdown: '**hi**' }] },
    { id: expect.stringMatching(/^assistant-/), status: 'complete', parts: [{ text: 'Echo: **hi**' }] },
  ]);
});
