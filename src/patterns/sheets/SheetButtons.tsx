import type { ReactNode } from 'react';
import { View } from 'react-native';

import { InlineMessage, type Tone, useTheme } from '@/design';
import { SideBySide } from '@/design/components/sheet/SideBySide';

interface SheetButtonsProps {
  /** Why the last try failed. It stands above the buttons, so it's seen however long the sheet is. */
  message?: string;
  messageTone?: Tone;
  messageTestID: string;
  /** Takes a line of its own above the row: a total, or a button that the row has no room for. */
  above?: ReactNode;
  /** The buttons; they share the row by their flex weights. */
  children: ReactNode;
}

/** The `footer` of a sheet that sends something. */
export function SheetButtons({
  message,
  messageTone = 'danger',
  messageTestID,
  above,
  children,
}: SheetButtonsProps) {
  const { space } = useTheme();
  return (
    <View style={{ gap: space[2] }}>
      {!!message && <InlineMessage tone={messageTone} text={message} testID={messageTestID} />}
      {above}
      <SideBySide>{children}</SideBySide>
    </View>
  );
}
