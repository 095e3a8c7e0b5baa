import { StyleSheet, View } from 'react-native';

import { TextField, useTheme } from '@/design';
import { Caption } from '@/patterns';

interface NoteFieldProps {
  label: string;
  value: string;
  max: number;
  /** Shown below the field: how many characters are used or left. */
  counter?: string;
  error?: string;
  editable?: boolean;
  onChangeText: (text: string) => void;
  testID: string;
}

/** A field for several lines of text, with at most `max` characters. */
export function NoteField({ max, counter, onChangeText, ...field }: NoteFieldProps) {
  return (
    <View style={{ gap: useTheme().space[1] }}>
      <TextField
        {...field}
        multiline
        maxLength={max}
        onChangeText={text => onChangeText(text.slice(0, max))}
        style={styles.input}
      />
      <Caption text={counter} />
    </View>
  );
}

const styles = StyleSheet.create({ input: { minHeight: 88 } });
