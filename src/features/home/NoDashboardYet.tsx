import type { Read } from '@/core/server/read';
import { NoAnswer } from '@/patterns';

const PLACEHOLDERS = [64, 128, 320];

interface NoDashboardYetProps {
  read: Read<unknown>;
  failureText?: string;
}

/** Home has no back button, so even without permission the user can retry. */
export function NoDashboardYet({
  read,
  failureText = 'دریافت داشبورد با خطا مواجه شد.',
}: NoDashboardYetProps) {
  return <NoAnswer read={read} heights={PLACEHOLDERS} failureText={failureText} canRetryForbidden />;
}
