import { useState } from 'react';
import { ActivityIndicator, StyleSheet, TextInput, View } from 'react-native';

import { toLatinDigits, toPersianDigits } from '@/core/format/digits';
import { fonts, useTheme } from '@/design';
import { typedFrom } from '@/design/theme/textFlow';
import { Row, SquareButton, type ValueEditor } from '@/patterns';

import { clampQtyDraft } from './qtyText';

/** A slip of the thumb stays a number that can be counted. */
const MOST_DIGITS = 9;

interface QtyEditorProps {
  /** From `useSavedValue`. */
  qty: ValueEditor<number>;
  max?: number | null;
  /** Something else is at work on the quantities. */
  busy?: boolean;
  /** Spoken. */
  label: string;
  testID: string;
}

/** A stepped quantity is sent after a pause, a typed one when its field is left. */
export function QtyEditor({ qty, max, busy = false, label, testID }: QtyEditorProps) {
  const { color, component, controlHeight, fontSize } = useTheme();
  const [draft, setDraft] = useState<{ text: string; before: number }>();
  const isBusy = busy || qty.isSaving;
  const button = {
    width: controlHeight.lg,
    height: controlHeight.lg,
    backgroundColor: color.bgSurfaceSunken,
  };

  // What was typed has gone out without the field being left; from now on the server's word shows.
  if (draft && qty.isSaving) setDraft(undefined);

  function type(typed: string) {
    const text = toLatinDigits(typed).replace(/[^0-9-]/g, '');
    const before = draft?.before ?? qty.value;
    setDraft({ text, before });
    qty.hold(clampQtyDraft(text, before, max));
  }

  function commit() {
    setDraft(undefined);
    if (draft) void qty.flush();
  }

  function step(by: number) {
    setDraft(undefined);
    qty.change(clampQtyDraft(String(qty.value + by), qty.value, max));
  }

  return (
    <Row gap={1}>
      <SquareButton
        icon="plus"
        label={`افزایش ${label}`}
        disabled={isBusy || qty.value >= (max ?? Infinity)}
        onPress={() => step(1)}
        style={button}
        testID={`${testID}-plus`}
      />
      <View>
        <TextInput
          value={toPersianDigits(draft?.text ?? qty.value)}
          onChangeText={type}
          onBlur={commit}
          onSubmitEditing={commit}
          readOnly={isBusy}
          maxLength={MOST_DIGITS}
          inputMode="numeric"
          returnKeyType="done"
          selectTextOnFocus
          accessibilityLabel={label}
          testID={testID}
          style={[
            styles.input,
            typedFrom('left'),
            {
              height: controlHeight.lg,
              borderColor: component.fieldBorder,
              borderRadius: component.fieldRadius,
              backgroundColor: component.fieldBg,
              color: color.textPrimary,
              fontFamily: fonts.medium,
              fontSize: fontSize.md,
            },
          ]}
        />
        {isBusy && (
          <ActivityIndicator
            accessibilityLabel="در حال ثبت"
            size={14}
            color={color.accentDefault}
            style={styles.spinner}
          />
        )}
      </View>
      <SquareButton
        icon="minus"
        label={`کاهش ${label}`}
        disabled={isBusy || qty.value <= 0}
        onPress={() => step(-1)}
        style={button}
        testID={`${testID}-minus`}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  input: { width: 64, padding: 0, borderWidth: 1, textAlign: 'center' },
  spinner: { position: 'absolute', top: 0, bottom: 0, end: 3 },
});
