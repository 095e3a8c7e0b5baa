/*
 * Asks the one thing that the service still needs before it can prepare a receipt. With options,
 * each is a button; without them, the user types the answer and sends it.
 */
import { useState } from 'react';

import { withIsolatedCodes } from '@/core/format/digits';
import { AppButton, TextField } from '@/design';
import { useTakesPress } from '@/patterns';

import { Notice } from '../parts/Notice';
import type { ReceiptQuestion } from './receiptForm';

interface QuestionBlockProps {
  question: ReceiptQuestion;
  /**
   * Gets the id of the chosen option, not its label, or the typed text without outer spaces. An
   * empty answer isn't sent.
   */
  onAnswer: (answer: string) => void;
  testID: string;
}

export function QuestionBlock({ question: { text, options }, onAnswer, testID }: QuestionBlockProps) {
  // Belongs to this block alone: it is gone once the block leaves the screen.
  const [typed, setTyped] = useState('');
  // The answers appear where those to the last question were: a double tap must not press them.
  const takesPress = useTakesPress();
  return (
    <>
      <Notice text={text} variant="label" tone="primary" />
      {options.map(({ id, label }, place) => (
        <AppButton
          key={place}
          title={withIsolatedCodes(label)}
          variant="secondary"
          disabled={!takesPress}
          onPress={() => id && onAnswer(id)}
          testID={`${testID}-option-${id}`}
        />
      ))}
      {options.length === 0 && (
        <>
          <TextField label="پاسخ" value={typed} onChangeText={setTyped} testID={`${testID}-free`} />
          <AppButton
            title="ادامه"
            variant="secondary"
            disabled={typed.trim() === ''}
            onPress={() => onAnswer(typed.trim())}
            testID={`${testID}-free-send`}
          />
        </>
      )}
    </>
  );
}
