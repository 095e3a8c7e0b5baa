import { View } from 'react-native';

import { parseQty } from '@/core/format/numberInput';

import { Stepper } from './Stepper';

interface QtyStepperProps {
  value: number;
  onChange: (qty: number) => void;
  /** Called instead of `onChange` when the user types. */
  onType?: (qty: number) => void;
  onBlur?: () => void;
  /** The minimum order; 0 means none. */
  min?: number;
  /** The minus button is disabled at the minimum. */
  stopsAtMin?: boolean;
  plusLabel?: string;
  minusLabel?: string;
  accessibilityLabel: string;
  testID: string;
}

/** A quantity to step or to type. Below the minimum order, it's marked as invalid, but still accepted. */
export function QtyStepper({
  value,
  onChange,
  onType = onChange,
  onBlur,
  min = 0,
  stopsAtMin = false,
  plusLabel = 'افزایش تعداد',
  minusLabel = 'کاهش تعداد',
  accessibilityLabel,
  testID,
}: QtyStepperProps) {
  return (
    <View testID={testID} accessibilityLabel={accessibilityLabel}>
      <Stepper
        look="regular"
        value={value}
        onType={text => onType(parseQty(text) ?? 0)}
        onStep={by => onChange(Math.max(by > 0 ? min : 0, value + by))}
        onBlur={onBlur}
        canLower={!stopsAtMin || value > min}
        isInvalid={value > 0 && value < min}
        labels={{ input: accessibilityLabel, plus: plusLabel, minus: minusLabel }}
        testID={testID}
      />
    </View>
  );
}
