/*
 * Shows a header button that holds no state: a press reports the opposite of `isSelecting`, and
 * the label, icon and highlight change once the caller passes the new value.
 */
import { HeaderButton } from '@/patterns';

interface SelectButtonProps {
  isSelecting: boolean;
  onChange: (isSelecting: boolean) => void;
  testID: string;
}

/** Starts and ends the selection of rows to print together. */
export function SelectButton({ isSelecting, onChange, testID }: SelectButtonProps) {
  return (
    <HeaderButton
      label={isSelecting ? 'پایان انتخاب' : 'انتخاب'}
      icon={isSelecting ? 'close' : 'checkbox-multiple-marked-outline'}
      active={isSelecting}
      onPress={() => onChange(!isSelecting)}
      testID={testID}
    />
  );
}
