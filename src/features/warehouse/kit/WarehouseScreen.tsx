import type { ReactNode } from 'react';

import { Screen, ScreenHeader } from '@/design';

interface WarehouseScreenProps {
  title: string;
  subtitle?: string | null;
  onBack: () => void;
  action?: ReactNode;
  /** On for a body that holds no list of its own. */
  scroll?: boolean;
  children: ReactNode;
  testID: string;
  headerTestID: string;
}

/** A warehouse screen: its own header below the app's, and its body. */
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
