import type { ReactNode } from 'react';

import { useAccess } from '@/core/session/useAccess';
import { Screen } from '@/design';

import { NoAnswer } from '../answer/NoAnswer';
import { NoAccess } from './NoAccess';

/** A page of the web panel that grants a feature, with its name in the menu. */
export interface MenuPage {
  path: string;
  title: string;
}

interface AccessGateProps {
  /** Access to one of them is enough. If empty, the gate only waits until the rights are loaded. */
  pages: readonly MenuPage[];
  /** The test id of the `Screen` that is shown instead of the children. */
  screenTestID?: string;
  deniedTestID?: string;
  /** Shown above that screen, for children with their own header. */
  header?: ReactNode;
  /** The heights of the placeholders while the rights are loading. */
  heights?: readonly number[];
  /** The content of the screen. It's only mounted if the user has access, so otherwise it sends no requests. */
  children: ReactNode;
}

export function AccessGate({
  pages,
  screenTestID,
  deniedTestID,
  header,
  heights = [44, 140],
  children,
}: AccessGateProps) {
  const { ready, can, grants } = useAccess();
  if (can({ anyMenuPath: pages.map(({ path }) => path) })) return children;

  const names = pages.map(({ title }) => `«${title}»`).join(' یا ');
  return (
    <>
      {header}
      <Screen testID={screenTestID} insetTop={false}>
        {ready ? (
          <NoAccess testID={deniedTestID} description={`منوی ${names} برای حساب شما فعال نیست.`} />
        ) : (
          <NoAnswer read={grants} heights={heights} failureText="دریافت دسترسی‌ها انجام نشد." />
        )}
      </Screen>
    </>
  );
}
