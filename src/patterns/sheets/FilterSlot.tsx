import type { ReactNode } from 'react';

import { SheetSlot } from './SheetSlot';

/** The props that a `FilterSlot` gives to its sheet. */
export interface FilterOpening<Filters> {
  visible: boolean;
  /** The current filters. */
  value: Filters;
  onApply: (filters: Filters) => void;
  onClose: () => void;
}

interface FilterSlotProps<Filters> extends Omit<FilterOpening<Filters>, 'visible'> {
  isOpen: boolean;
  children: (opening: FilterOpening<Filters>) => ReactNode;
}

/** The `SheetSlot` of a filter sheet. The sheet closes when its filters are applied. */
export function FilterSlot<Filters>({ isOpen, value, onApply, onClose, children }: FilterSlotProps<Filters>) {
  function apply(filters: Filters) {
    onApply(filters);
    onClose();
  }

  return (
    <SheetSlot sheet={isOpen}>
      {(_, visible) => children({ visible, value, onApply: apply, onClose })}
    </SheetSlot>
  );
}
