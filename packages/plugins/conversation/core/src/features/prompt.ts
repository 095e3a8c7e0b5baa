/*
 * Keeps the text of the prompt and hands it over on submit. Typing, clearing and submitting use
 * one setter, each with its own source, so a listener can tell a cleared prompt from a submitted
 * one although both become empty.
 */
import { useCallback } from 'react';

import type { ChangeMeta } from '../records';
import { useControllableState } from '../useControllableState';
import { useLatest } from '../useLatest';

export interface ConversationPromptOptions {
  promptValue?: string;
  defaultPromptValue?: string;
  onPromptValueChange?: (promptValue: string, meta?: ChangeMeta) => void;
  onSubmit?: (text: string) => void;
}

export interface ConversationPrompt {
  promptValue: string;
  setPromptValue: (text: string) => void;
  clear: () => void;
  /** Passes the trimmed text to `onSubmit`, and empties the prompt. Does nothing if the text is blank. */
  submit: () => void;
}

export function useConversationPrompt(options: ConversationPromptOptions = {}): ConversationPrompt {
  const [promptValue, setValue] = useControllableState({
    value: options.promptValue,
    defaultValue: options.defaultPromptValue ?? '',
    onChange: options.onPromptValueChange,
    warnOnSwitchKey: 'conversation-prompt-controlled-switch',
  });
  // Lets submit read the rendered text and handler without depending on them, so a caller may pass
  // a new onSubmit function at each render.
  const latest = useLatest({ promptValue, onSubmit: options.onSubmit });

  const setPromptValue = useCallback((text: string) => setValue(text, { source: 'input' }), [setValue]);

  const clear = useCallback(() => setValue('', { source: 'clear' }), [setValue]);

  const submit = useCallback(() => {
    const text = latest.current.promptValue.trim();
    // Blank text isn't emptied either: three spaces stay three spaces.
    if (!text) return;
    // Called before the prompt is emptied, so the text remains if the handler throws.
    latest.current.onSubmit?.(text);
    setValue('', { source: 'submit' });
  }, [latest, setValue]);

  return { promptValue, setPromptValue, clear, submit };
}
