import type { ReactNode } from 'react';

import { ScreenHeader } from '@/design';
import { AccessGate, backToMore } from '@/patterns';

interface ReportFrameProps {
  /** Used in the test ids. */
  name: string;
  /** Also the report's name in the menu. */
  title: string;
  subtitle: string;
  menuPath: string;
  /** The heights of the placeholders while the rights are loading. */
  heights: readonly number[];
  children: ReactNode;
}

export function ReportFrame({ name, title, subtitle, menuPath, heights, children }: ReportFrameProps) {
  return (
    <>
      <ScreenHeader
        testID={`header-${name}`}
        title={title}
        subtitle={subtitle}
        onBack={backToMore}
        belowAppHeader
      />
      <AccessGate
        pages={[{ path: menuPath, title }]}
        heights={heights}
        screenTestID={`screen-${name}`}
        deniedTestID={`${name}-denied`}
      >
        {children}
      </AccessGate>
    </>
  );
}
