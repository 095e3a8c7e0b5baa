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
      // It changes nothing that is read, but a lost answer has to be told as one.
      stale: [],
    },
    handlers,
  );
}
