/*
 * Shows a multiline field whose height follows its text between a least and a most height. An
 * invisible copy with the same type style is laid out at the same width, its measured height goes
 * into state, and that sets the height of the real input. The caller's props override the
 * defaults, except for the style.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

import { AppText, fonts, useTheme } from '@/design';
import { typedFrom } from '@/patterns';

const PADDING = 6;
const LEAST_HEIGHT = 32;
/**
 * Lines are 20 high: one line with both paddings makes 32, and four make 92. From the fifth line
 * on, the field scrolls.
 */
const MOST_HEIGHT = 92;

/** Grows with its text. A hidden copy is measured, since a browser's input never reports that it could shrink. */
export function QuestionInput({ value, ...input }: TextInputProps) {
  const { color, fontSize } = useTheme();
  // Stays 0 until the first layout, when the least height applies.
  const [textHeight, setTextHeight] = useState(0);
  const type = [styles.type, { fontFamily: fonts.regular, fontSize: fontSize.sm }];
  const height = Math.min(MOST_HEIGHT, Math.max(LEAST_HEIGHT, Math.ceil(textHeight) + 2 * PADDING));

  return (
    <View style={styles.frame}>
      <AppText
        aria-hidden
        onLayout={event => setTextHeight(event.nativeEvent.layout.height)}
        style={[type, styles.copy]}
      >
        {/* The invisible last character makes an empty last line count. */}
        {`${value}\u200b`}
      </AppText>
      <TextInput
        value={value}
        multiline
        maxLength={2000}
        placeholder="سوالتان را بپرسید..."
        placeholderTextColor={color.textMuted}
        cursorColor={color.accentDefault}
        selectionColor={color.primary200}
        accessibilityLabel="پرسش از دستیار"
        enterKeyHint="send"
        // Without this, Enter only adds a line.
        blurOnSubmit
        testID="input-assistant-question"
        {...input}
        style={[type, styles.input, typedFrom('right'), { height, color: color.textPrimary }]}
      />
    </View>
  );
}

/**
 * The copy is out of the flow, so it can't stretch the frame, which also clips it when it is
 * taller than the field.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, alignSelf: 'center', overflow: 'hidden' },
  type: { lineHeight: 20, paddingHorizontal: 12 },
  copy: { position: 'absolute', start: 0, end: 0, opacity: 0, pointerEvents: 'none' },
  input: {
    paddingVertical: PADDING,
    textAlign: 'right',
    textAlignVertical: 'center',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
