import { useEffect, useState } from 'react';

import { DOUBLE_TAP_MS } from '@/design/components/sheet/useSheetMotion';

/**
 * False for a moment after a button has appeared: if it appears under the finger, the second tap of a double tap would
 * press it. For a button that follows another one, or whose action can't be undone.
 */
export function useTakesPress(isShown = true): boolean {
  const [takesPress, setTakesPress] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setTakesPress(isShown), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [isShown]);

  return takesPress;
}
