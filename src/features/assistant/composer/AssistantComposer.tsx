/*
 * Lays out the question field with its send or stop button, the menu button beside it and the
 * countdown of the rate limit. The text belongs to the parent; here live just the focus and
 * whether the tools sheet is open. One condition, canSubmit, governs both the send button and the
 * Enter key. While an answer streams, the field stays editable but the menu is disabled; during
 * the rate limit it is the other way round.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { useTheme } from '@/design';
import { Row, SheetSlot, SquareButton } from '@/patterns';

import { Notice } from '../parts/Notice';
import { QuestionInput } from './QuestionInput';
import { SendButton, StopButton } from './SendButton';
import { type InputTools, ToolsSheet } from './ToolsSheet';

interface AssistantComposerProps {
  value: string;
  onChangeText: (text: string) => void;
  onSend: () => void;
  onStop: () => void;
  isStreaming: boolean;
  /** The seconds until the rate limit ends. */
  retrySeconds: number;
  /**
   * Passed on whole to the sheet; the listening state also turns the menu button into a red-toned
   * microphone, so it shows while the sheet is closed.
   */
  tools: InputTools;
}

export function AssistantComposer({
  value,
  onChangeText,
  onSend,
  onStop,
  isStreaming,
  retrySeconds,
  tools,
}: AssistantComposerProps) {
  const { color, component, fieldFocus } = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const [isChoosingTool, setIsChoosingTool] = useState(false);
  const isCooling = retrySeconds > 0;
  // Spaces alone don't count as a question, but one attached photo is enough without text. Enter
  // must check this too, since it bypasses the disabled button.
  const canSubmit = !isStreaming && !isCooling && (value.trim() !== '' || tools.attachedCount > 0);

  return (
    <>
      {isCooling && (
        <Notice
          text={`می‌توانید ${toPersianDigits(retrySeconds)} ثانیهٔ دیگر پیام بفرستید.`}
          testID="assistant-countdown"
        />
      )}
      <Row style={styles.bar}>
        <View
          style={[
            styles.field,
            {
              backgroundColor: color.bgSurface,
              borderColor: isFocused ? fieldFocus.border : component.fieldBorder,
            },
          ]}
        >
          <QuestionInput
            value={value}
            onChangeText={onChangeText}
            readOnly={isCooling}
            onSubmitEditing={() => canSubmit && onSend()}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
          />
          {isStreaming ? (
            <StopButton onStop={onStop} />
          ) : (
            <SendButton canSubmit={canSubmit} onSend={onSend} />
          )}
        </View>
        <SquareButton
          icon={tools.isListening ? 'microphone' : 'dots-vertical'}
          label="گزینه‌های بیشتر پرسش"
          isDanger={tools.isListening}
          disabled={isStreaming}
          onPress={() => setIsChoosingTool(true)}
          style={styles.options}
          testID="btn-assistant-menu"
        />
      </Row>
      <SheetSlot sheet={isChoosingTool}>
        {(_, visible) => (
          <ToolsSheet
            {...tools}
            visible={visible}
            isStreaming={isStreaming}
            isCooling={isCooling}
            onClose={() => setIsChoosingTool(false)}
          />
        )}
      </SheetSlot>
    </>
  );
}

/**
 * The field's 40-point button, twice 3 of padding and twice 1 of border make 48, the height of the
 * menu button. Aligning to the end keeps both at the bottom while the text grows.
 */
const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end' },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    padding: 3,
    borderWidth: 1,
    borderRadius: 24,
  },
  options: { height: 48 },
});
