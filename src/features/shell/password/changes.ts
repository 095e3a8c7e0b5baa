import { type ChangeHandlers, useChange } from '@/patterns';

import type { PasswordChange } from './rules';
import { changePassword } from './service';

export function useChangePassword(handlers: ChangeHandlers<PasswordChange>) {
  return useChange(
    {
      key: ['user', 'password'],
      title: 'تغییر رمز عبور',
      doneText: 'رمز عبور شما با موفقیت تغییر کرد.',
      send: changePassword,
      // No read becomes stale, but without `stale`, the message wouldn't say that the outcome is unknown.
      stale: [],
    },
    handlers,
  );
}
