/*
 * A form field that shows the chosen option's label and opens a searchable picker on a press. The
 * options are converted to the picker's shape and searched there, and the chosen one comes back
 * through `choose`, which reports its value and closes the sheet. The field keeps only whether the
 * sheet is open and what was typed; `value` belongs to the form. With `onOpen`, the caller takes
 * over the opening and the built-in picker isn't rendered.
 */
import { useMemo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { ClearButton } from '../input/ClearButton';
import { SearchPicker } from './SearchPicker';

export interface SelectOption<Value extends string | number> {
  value: Value;
  label: string;
  detail?: string;
}

export interface SelectFieldProps<Value extends string | number> {
  label: string;
  value: Value | null;
  options: readonly SelectOption<Value>[];
  onChange: (value: Value | null) => void;
  placeholder?: string;
  /** Shown for a value that isn't among the options: not loaded yet, or chosen elsewhere. */
  valueLabel?: string;
  required?: boolean;
  error?: string;
  hint?: string;
  disabled?: boolean;
  clearable?: boolean;
  loading?: boolean;
  /** The options couldn't be loaded. */
  failed?: boolean;
  onRetry?: () => void;
  /** Called instead of opening the built-in picker. */
  onOpen?: () => void;
  testID: string;
}

export function SelectField<Value extends string | number>({
  label,
  value,
  options,
  onChange,
  placeholder = 'انتخاب کنید',
  valueLabel,
  required = false,
  error,
  hint,
  disabled = false,
  clearable = false,
  loading,
  failed,
  onRetry,
  onOpen,
  testID,
}: SelectFieldProps<Value>) {
  const { color, component, controlHeight, controlPaddingInline, space } = useTheme();
  const [open, setOpen] = useState(false);
  const [query, setQuery] = useState('');
  // The picker prepares all texts for its search again whenever this array is a new one.
  const pickerOptions = useMemo(() => options.map(toPickerOption), [options]);

  // An option's own label wins over `valueLabel`. With options 0 to 74, the value 300 shows
  // `valueLabel`, or the placeholder if that is missing. For null, `valueLabel` is ignored, so
  // that a cleared field doesn't keep an old name.
  const chosenLabel =
    options.find(option => option.value === value)?.label ?? (value === null ? '' : valueLabel);
  // `||` instead of `??`, since null gives an empty label and must lead to the placeholder too.
  const shownText = chosenLabel || placeholder;

  // Runs after a choice as well as on dismissal. The query lives in this field and outlasts the
  // sheet, so without the reset the next opening would still be filtered.
  function close() {
    setOpen(false);
    setQuery('');
  }

  function choose(option: (typeof pickerOptions)[number]) {
    onChange(option.value);
    close();
  }

  return (
    <View style={{ gap: space[1] }}>
      <AppText variant="label">{required ? `${label} *` : label}</AppText>
      <View
        style={[
          styles.frame,
          {
            minHeight: controlHeight.lg,
            borderColor: error ? component.fieldErrorBorder : component.fieldBorder,
            borderRadius: component.fieldRadius,
            backgroundColor: disabled ? color.bgCanvas : component.fieldBg,
            opacity: disabled ? 0.7 : 1,
          },
        ]}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${label}: ${shownText}`}
          disabled={disabled}
          onPress={onOpen ?? (() => setOpen(true))}
          testID={testID}
          style={[
            styles.button,
            { paddingHorizontal: controlPaddingInline.md, paddingVertical: space[2], gap: space[2] },
          ]}
        >
          <AppText tone={chosenLabel ? 'primary' : 'muted'} style={styles.text}>
            {shownText}
          </AppText>
          <Icon name="chevron-down" size={22} color={color.textMuted} />
        </Pressable>
        {clearable && !!value && !disabled && (
          <View style={{ paddingEnd: controlPaddingInline.md }}>
            <ClearButton
              label={`پاک کردن ${label}`}
              onPress={() => onChange(null)}
              testID={`${testID}-clear`}
            />
          </View>
        )}
      </View>
      <FieldNote error={error} hint={hint} />
      {!onOpen && (
        <SearchPicker
          visible={open}
          title={label}
          placeholder={`جستجوی ${label}`}
          options={pickerOptions}
          loading={loading}
          error={failed}
          onRetry={onRetry}
          selectedValue={value}
          query={query}
          onQueryChange={setQuery}
          onSelect={choose}
          onClose={close}
          testID={`${testID}-picker`}
        />
      )}
    </View>
  );
}

function FieldNote({ error, hint }: { error?: string; hint?: string }) {
  // An error takes the place of the hint; the two are never shown together.
  const text = error || hint;
  if (!text) return null;
  return (
    <AppText variant="caption" tone={error ? 'danger' : 'muted'}>
      {text}
    </AppText>
  );
}

/**
 * Label and detail are joined so that a search can find either. “Tea” with “Box” gives “Tea Box”;
 * without the fallback, a missing detail would add the word “undefined”.
 */
function toPickerOption<Value extends string | number>({ value, label, detail }: SelectOption<Value>) {
  return { value, title: label, detail, searchText: `${label} ${detail ?? ''}` };
}

/**
 * The text takes the space left by the icon, and may shrink below its content's width.
 */
const styles = StyleSheet.create({
  frame: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  button: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, minWidth: 0 },
});
