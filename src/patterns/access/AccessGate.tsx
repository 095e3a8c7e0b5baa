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
  /** One of them is enough. Empty: only waits until the rights are known. */
  pages: readonly MenuPage[];
  /** Of the `Screen` that stands in for the children's. */
  screenTestID?: string;
  deniedTestID?: string;
  /** Stands above it, where the children bring their own header. */
  header?: ReactNode;
  /** Of the placeholders while the rights are read. */
  heights?: readonly number[];
  /** The screen's body. It is only mounted for those who may see it, so it asks the server nothing for the others. */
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
