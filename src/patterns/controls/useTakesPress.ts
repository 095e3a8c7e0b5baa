import { useEffect, useState } from 'react';

import { DOUBLE_TAP_MS } from '@/design/components/sheet/useSheetMotion';

/**
 * False for a moment after something has come to show: it may stand where the finger has just been, and the second half
 * of a double tap would press it. For a button that follows on another one, or that can't be taken back.
 */
export function useTakesPress(isShown = true): boolean {
  const [takesPress, setTakesPress] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setTakesPress(isShown), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [isShown]);

  return takesPress;
}
