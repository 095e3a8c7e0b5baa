/*
 * Posts a one-time code with both password entries and returns nothing from the answer.
 */
import { api } from '@/core/server/api';

import type { PasswordChange } from './rules';

export async function changePassword({ otp, newPassword, confirmPassword }: PasswordChange): Promise<void> {
  await api.sec.post('changePassword', { otp, newPassword, confirmPassword });
}
