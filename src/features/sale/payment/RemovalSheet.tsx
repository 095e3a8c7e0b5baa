/*
 * Turns ConfirmSheet into a question about deleting something, worded from the noun unless the
 * caller gives a message.
 */
import type { ComponentProps } from 'react';

import { ConfirmSheet } from '@/patterns';

interface RemovalSheetProps extends Omit<
  ComponentProps<typeof ConfirmSheet>,
  'title' | 'confirmLabel' | 'isDanger'
> {
  /** What is deleted. */
  noun: string;
}

export function RemovalSheet({ noun, message = `${noun} حذف شود؟`, ...sheet }: RemovalSheetProps) {
  // The fixed props follow the spread, so they win over it.
  return <ConfirmSheet {...sheet} title={`حذف ${noun}`} message={message} confirmLabel="حذف" isDanger />;
}
