/** How long a debt is overdue, by the server's codes from 0 to 6. */
export const AGING_BUCKET_LABELS: readonly string[] = [
  'سررسید نشده',
  '۱ تا ۷ روز',
  '۸ تا ۱۴ روز',
  '۱۵ تا ۲۱ روز',
  '۲۲ تا ۳۰ روز',
  '۳۱ تا ۶۰ روز',
  'بیش از ۶۰ روز',
];
