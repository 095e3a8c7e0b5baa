import { createContext, useContext } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';

/** Text inputs are read-only while it's true: the focused one would go on taking keys. */
export const FieldsLockContext = createContext(false);

interface FieldsLockProps extends ViewProps {
  isLocked: boolean;
}

/**
 * Around a form's fields, which stand in it as on a screen. What is changed while they are being sent would be dropped
 * unseen, so they take nothing.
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
