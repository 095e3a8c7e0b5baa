import type { ReactNode } from 'react';

/** The phone's build sets the layout direction; there is nothing left to do here. */
export function ReadingDirection({ children }: { children: ReactNode }) {
  return children;
}
