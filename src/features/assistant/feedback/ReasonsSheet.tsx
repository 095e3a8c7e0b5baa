/*
 * Collects the reasons for a dislike in a bottom sheet: ticked entries and an optional comment.
 * Both are kept as local state and leave the sheet only through `send`; closing it passes nothing
 * on.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppButton, BottomSheet, CheckRow, TextField, useTheme } from '@/design';

import type { Feedback } from './useFeedback';

/**
 * The keys are what is sent and what the test ids contain; the labels are only shown.
 */
const FEEDBACK_REASONS = [
  { key: 'wrong', label: 'اطلاعات نادرست' },
  { key: 'incomplete', label: 'پاسخ ناقص' },
  { key: 'irrelevant', label: 'بی‌ربط به پرسش' },
  { key: 'slow', label: 'کند' },
  { key: 'other', label: 'سایر' },
];

/**
 * Longer text is cut as it is entered, so a pasted text keeps its first 1000 characters.
 */
const FEEDBACK_COMMENT_MAX = 1000;

interface ReasonsSheetProps {
  visible: boolean;
  onSend: (feedback: Feedback) => void;
  onClose: () => void;
  /** The buttons' test id. */
  testID: string;
}

export function ReasonsSheet({ visible, onSend, onClose, testID }: ReasonsSheetProps) {
  const { space } = useTheme();
  // New ticks are added at the end: 'slow' and then 'wrong' gives ['slow', 'wrong']. Unticking
  // removes the key and keeps the others' order.
  const [reasons, setReasons] = useState<readonly string[]>([]);
  const [comment, setComment] = useState('');

  function send() {
    // A comment of spaces only becomes undefined. Nothing has to be filled in: without ticks, an
    // empty list is sent.
    onSend({ rating: 'dislike', reasons, comment: comment.trim() || undefined });
    // Closes without waiting for the result.
    onClose();
  }

  return (
    <BottomSheet
      visible={visible}
      title="چه چیزی درست نبود؟"
      onClose={onClose}
      testID={`${testID}-reasons`}
      footer={
        <>
          <AppButton title="ارسال" onPress={send} testID={`${testID}-reasons-send`} />
          <AppButton title="بستن" variant="secondary" onPress={onClose} testID={`${testID}-reasons-cancel`} />
        </>
      }
    >
      <View style={{ gap: space[1] }}>
        {FEEDBACK_REASONS.map(({ key, label }) => (
          <CheckRow
            key={key}
            label={label}
            checked={reasons.includes(key)}
            onChange={isTicked =>
              setReasons(isTicked ? [...reasons, key] : reasons.filter(other => other !== key))
            }
            testID={`${testID}-reason-${key}`}
          />
        ))}
      </View>
      <TextField
        label="توضیح (اختیاری)"
        multiline
        value={comment}
        onChangeText={text => setComment(text.slice(0, FEEDBACK_COMMENT_MAX))}
        testID={`${testID}-comment`}
      />
    </BottomSheet>
  );
}
