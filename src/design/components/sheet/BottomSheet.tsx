import { type ReactNode, useState } from 'react';

import { useKeyboardHeight } from '../frame/useKeyboardHeight';
import { SheetSurface } from './SheetSurface';

export interface BottomSheetProps {
  visible: boolean;
  title: string;
  /** Asked for by the backdrop, the close button and the system's back action; the sheet never closes by itself. */
  onClose: () => void;
  /** One row of cells; a cell's `flex` is its share of the width. */
  footer?: ReactNode;
  /** What the sheet holds is being sent: its content, but not the footer, takes no change. */
  busy?: boolean;
  children: ReactNode;
  testID?: string;
}

export function BottomSheet(props: BottomSheetProps) {
  const keyboardHeight = useKeyboardHeight();
  const [present, setPresent] = useState(props.visible);

  if (props.visible && !present) setPresent(true);
  if (!present) return null;

  return <SheetSurface {...props} keyboardHeight={keyboardHeight} onHidden={() => setPresent(false)} />;
}
