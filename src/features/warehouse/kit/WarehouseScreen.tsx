/*
 * Puts a header with a back action above the body of a screen, each with its own test ID. Title,
 * back handler and action pass to the header unchanged, while a null subtitle becomes undefined.
 */
import type { ReactNode } from 'react';

import { Screen, ScreenHeader } from '@/design';

interface WarehouseScreenProps {
  title: string;
  subtitle?: string | null;
  onBack: () => void;
  action?: ReactNode;
  /** For a body without a scrolling list. */
  scroll?: boolean;
  children: ReactNode;
  testID: string;
  headerTestID: string;
}

export function WarehouseScreen({
  subtitle,
  scroll = false,
  children,
  testID,
  headerTestID,
  ...header
}: WarehouseScreenProps) {
  return (
    <>
      <ScreenHeader {...header} subtitle={subtitle ?? undefined} belowAppHeader testID={headerTestID} />
      <Screen scroll={scroll} insetTop={false} testID={testID}>
        {children}
      </Screen>
    </>
  );
}
