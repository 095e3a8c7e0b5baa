import { type ReactNode, useEffect, useState } from 'react';

import { SHEET_LEAVES_MS } from '@/design/components/sheet/useSheetMotion';

import { SheetOpenContext } from './sheetOpen';

interface SheetSlotProps<Sheet> {
  /** The screen's state that names its open sheet; null or false for none. */
  sheet: Sheet | null | false;
  children: (sheet: Sheet, visible: boolean) => ReactNode;
}

/** Renders a screen's open sheet. Each opening mounts it afresh, and it keeps its content while it slides out. */
export function SheetSlot<Sheet>({ sheet, children }: SheetSlotProps<Sheet>) {
  const open = sheet === false ? null : sheet;
  const visible = open !== null;
  const [shown, setShown] = useState({ sheet: open, visible, opening: 0 });

  if (visible !== shown.visible || (visible && open !== shown.sheet)) {
    const isOpening = visible && !shown.visible;
    setShown({ sheet: open ?? shown.sheet, visible, opening: shown.opening + Number(isOpening) });
  }

  useEffect(() => {
    if (visible) return undefined;
    const timer = setTimeout(
      () => setShown(last => (last.sheet === null ? last : { ...last, sheet: null })),
      SHEET_LEAVES_MS,
    );
    return () => clearTimeout(timer);
  }, [visible]);

  if (shown.sheet === null) return null;
  return (
    <SheetOpenContext key={shown.opening} value={visible}>
      {children(shown.sheet, visible)}
    </SheetOpenContext>
  );
}
