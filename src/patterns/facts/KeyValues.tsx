import { View } from 'react-native';

import { useTheme } from '@/design';

import { FactRow } from './FactRow';

interface KeyValue {
  label: string;
  value: string | null | undefined;
}

/** The fields of a record. A screen reader reads each value with its label. Missing values are left out. */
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
