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
      // Nobody can see whether it has. But a code is good for one change only, so trying again does no harm.
      hasArrived: async () => false,
    },
    handlers,
  );
}
