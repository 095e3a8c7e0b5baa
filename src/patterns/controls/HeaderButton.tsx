import { selectedButton } from '@/design/components/choice/selectedButton';

import { PillButton, type PillButtonProps } from './PillButton';

interface HeaderButtonProps extends Omit<PillButtonProps, 'look'> {
  /** For a button that switches a mode: whether the mode is on. */
  active?: boolean;
}

/** A button at the end of a screen's or a card's title. */
export function HeaderButton({ active, ...pill }: HeaderButtonProps) {
  return (
    <PillButton
      {...pill}
      {...(active !== undefined && selectedButton(active))}
      look={active ? 'active' : 'quiet'}
      hitSlop={6}
    />
  );
}
