import { ApiError, isUncertain } from '@/core/server/apiError';
import { type ChangeHandlers, useChange } from '@/patterns';

import type { PasswordChange } from './rules';
import { changePassword } from './service';

const PERHAPS_CHANGED =
  'پاسخ تلاش قبلی نرسید و ممکن است رمز جدید ثبت شده باشد؛ ورود با رمز جدید را امتحان کنید.';

export function useChangePassword(handlers: ChangeHandlers<PasswordChange>) {
  return useChange(
    {
      key: ['user', 'password'],
      title: 'تغییر رمز عبور',
      doneText: 'رمز عبور شما با موفقیت تغییر کرد.',
      send: changePassword,
      // There is nothing to look at. But the earlier try, if it arrived, has used up the code.
      hasArrived: (_, again) =>
        changePassword(again).then(
          () => true,
          (failure: unknown) => {
            if (!(failure instanceof ApiError) || isUncertain(failure)) throw failure;
            throw new ApiError(failure.kind, `${failure.message} ${PERHAPS_CHANGED}`);
          },
        ),
    },
    handlers,
  );
}
