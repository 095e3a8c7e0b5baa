/*
 * Stacks the fields of a draft with even gaps and locks them while it is being saved.
 */
import type { ReactNode } from 'react';

import { useTheme } from '@/design';
import { FieldsLock } from '@/patterns';

export function DraftFields({ isSaving, children }: { isSaving: boolean; children: ReactNode }) {
  const { space } = useTheme();
  return (
    <FieldsLock isLocked={isSaving} style={{ gap: space[3] }}>
      {children}
    </FieldsLock>
  );
}
