import { HeaderButton } from '@/patterns';

interface SelectButtonProps {
  isSelecting: boolean;
  onChange: (isSelecting: boolean) => void;
  testID: string;
}

/** Begins and ends the choosing of rows that are printed together. */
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
