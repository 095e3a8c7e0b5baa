import type { ReactNode } from 'react';
import { View } from 'react-native';

import { InlineMessage, type Tone, useTheme } from '@/design';
import { SideBySide } from '@/design/components/sheet/SideBySide';

interface SheetButtonsProps {
  /** Why the last try failed. Shown above the buttons, so that it's in view even in a long sheet. */
  message?: string;
  messageTone?: Tone;
  messageTestID: string;
  /** Shown on its own line above the buttons: a total, or a button that doesn't fit into their row. */
  above?: ReactNode;
  /** The buttons. Their `flex` values divide the row. */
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
