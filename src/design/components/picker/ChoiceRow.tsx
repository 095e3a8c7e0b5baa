import { memo } from 'react';
import { View } from 'react-native';

import { RadioRow } from '../choice/RadioRow';
import { CheckRow } from '../sheet/CheckRow';
import type { ChoiceMode } from './choices';

const INDENT = 18;

export interface ChoiceOption<Value extends string | number = string | number> {
  value: Value;
  label: string;
  /** The option's level in a hierarchy, from 0. */
  depth?: number;
}

interface ChoiceRowProps<Value extends string | number> {
  option: ChoiceOption<Value>;
  mode: ChoiceMode;
  chosen: boolean;
  onChoose: (value: Value, chosen: boolean) => void;
  testID: string;
}

function ChoiceRowView<Value extends string | number>({
  option: { value, label, depth = 0 },
  mode,
  chosen,
  onChoose,
  testID,
}: ChoiceRowProps<Value>) {
  const toggle = () => onChoose(value, !chosen);
  return (
    <View style={{ paddingStart: INDENT * depth }}>
      {mode === 'multi' ? (
        <CheckRow label={label} checked={chosen} onChange={toggle} testID={testID} />
      ) : (
        <RadioRow label={label} selected={chosen} onPress={toggle} testID={testID} />
      )}
    </View>
  );
}

/** Memoised, so that it renders only when its option or choice changes, and not at every key of the search. */
export const ChoiceRow = memo(ChoiceRowView) as typeof ChoiceRowView;
