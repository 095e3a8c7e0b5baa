import type { ReactNode } from 'react';

/** On a phone, the build sets the layout direction, so there is nothing to do here. */
export function ReadingDirection({ children }: { children: ReactNode }) {
  return children;
}
