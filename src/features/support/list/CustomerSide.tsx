/*
 * Guards the customer's part of the support list by the user's support scope. As long as the scope
 * read holds no data, its loading or failure view is shown, with a separate view for a forbidden
 * answer. Once data is there, its kind decides between the children and a notice that points to
 * the web version.
 */
import type { ReactNode } from 'react';

import { isForbidden } from '@/core/server/apiError';
import type { Read } from '@/core/server/read';
import { EmptyState } from '@/design';
import { NoAccess, NoAnswer } from '@/patterns';

import type { SupportScope } from '../rules';
import { isCustomerSide } from '../states';

interface CustomerSideProps {
  scope: Read<SupportScope>;
  children: ReactNode;
}

/** Shows its children to users who can create tickets, and to all others the reason why they can't. */
export function CustomerSide({ scope, children }: CustomerSideProps) {
  // Tests the data and not the state of the read, so a scope that has already loaded keeps the
  // content up even if the read also carries an error.
  if (!scope.data) {
    return (
      <NoAnswer
        read={scope}
        heights={[48, 110, 110]}
        hasOwnWords
        failureText="دریافت اطلاعات سامانهٔ پشتیبانی انجام نشد."
        renderFailure={error =>
          isForbidden(error) && (
            <NoAccess
              testID="tickets-no-access"
              description="دسترسی مشاهدهٔ درخواست‌های پشتیبانی را ندارید."
            />
          )
        }
      />
    );
  }
  // The children come as ready elements, but their components mount only when returned here, so no
  // hook inside them runs before the scope is known.
  if (isCustomerSide(scope.data.kind)) return children;
  return (
    <EmptyState
      testID="tickets-web-only"
      title="در نسخهٔ وب"
      description="صف کار پشتیبانی و تیم فنی فقط در نسخهٔ وب کوروانتا در دسترس است."
    />
  );
}
