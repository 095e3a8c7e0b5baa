import { createContext, useContext } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';

/** While true, text inputs are read-only: a focused one would still accept keys. */
export const FieldsLockContext = createContext(false);

interface FieldsLockProps extends ViewProps {
  isLocked: boolean;
}

/**
 * Wraps the fields of a form, with the same gaps as on a screen. The fields are disabled while they are being sent,
 * because later changes would be lost without a message.
 */
export function FieldsLock({ isLocked, style, ...view }: FieldsLockProps) {
  const { space } = useTheme();
  const takesNothing = useContext(FieldsLockContext) || isLocked;
  return (
    <FieldsLockContext value={takesNothing}>
      <View {...view} style={[{ gap: space[3] }, style, takesNothing && styles.untouchable]} />
    </FieldsLockContext>
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
