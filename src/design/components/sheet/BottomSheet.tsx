import { type ReactNode, useState } from 'react';

import { useKeyboardHeight } from '../frame/useKeyboardHeight';
import { SheetSurface } from './SheetSurface';

export interface BottomSheetProps {
  visible: boolean;
  title: string;
  /** Called by the backdrop, the close button and the system's back action. The sheet never closes by itself. */
  onClose: () => void;
  /** Shown in one row. An element's `flex` is its share of the width. */
  footer?: ReactNode;
  /** The content is being sent: its fields are disabled, but the footer isn't. */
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
