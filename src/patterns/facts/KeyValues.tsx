import { View } from 'react-native';

import { useTheme } from '@/design';

import { FactRow } from './FactRow';

interface KeyValue {
  label: string;
  value: string | null | undefined;
}

/** The fields of a record in plain words, each spoken with its label; one without a value is left out. */
export function KeyValues({ rows }: { rows: readonly KeyValue[] }) {
  const { space } = useTheme();
  const given = rows.filter(({ value }) => value);
  if (given.length === 0) return null;
  return (
    <View style={{ gap: space[2] }}>
      {given.map(({ label, value }, place) => (
        <View key={place} accessible role="group" accessibilityLabel={`${label}، ${value}`}>
          <FactRow label={label} value={value} isRuled={place > 0} />
        </View>
      ))}
    </View>
  );
}
