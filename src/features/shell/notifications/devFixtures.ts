/*
 * Answers the message requests from memory during development. Registering builds one array from
 * the table, and the three handlers share it: the two that mark messages change its entries, and
 * the next reading of the list returns them changed. A new registration starts again with the
 * flags of the table.
 */
import { DevFixtureRefusal, lastSegment, registerDevFixture } from '@/core/server/devFixtures';
import { serverTime } from '@/features/sampleBusiness/days';

import type { NotificationMessage } from './rules';

/** Newest first: days ago, time, title, text, seen, important. */
const MESSAGES: [number, string, string, string, boolean, boolean][] = [
  [0, '09:40', 'سفارش جدید', 'فروشگاه یدکی امید یک سفارش با ۶ قلم کالا ثبت کرد.', false, false],
  [0, '08:15', 'سررسید چک', 'چک ۸۵٬۰۰۰٬۰۰۰ ریالی بانک ملت فردا سررسید می‌شود.', false, true],
  [1, '17:05', 'موجودی کم', 'موجودی «لنت ترمز جلو پژو ۲۰۶» به نقطهٔ سفارش رسید.', false, false],
  [1, '11:30', 'پیش‌فاکتور تأیید شد', 'خریدار پیش‌فاکتور ۱۰۴۲ را تأیید کرد.', true, false],
  [2, '13:20', 'رسید انبار', 'بارنامهٔ ۲۲۱۸ در انبار مرکزی تحویل گرفته شد.', true, false],
  [4, '10:00', 'به‌روزرسانی سامانه', 'سامانه امشب از ساعت ۲ تا ۳ بامداد در دسترس نخواهد بود.', true, true],
  [6, '16:45', 'پرداخت دریافت شد', 'مبلغ ۱۲۰٬۰۰۰٬۰۰۰ ریال از یدکی نوین به حساب شما واریز شد.', true, false],
];

export function registerNotificationDevFixtures(): void {
  // The ids come from the position, so the first row becomes `message-1` and the seventh
  // `message-7`. Moving a row changes its id.
  const messages: NotificationMessage[] = MESSAGES.map(
    ([daysAgo, time, title, message, isSeen, isImportant], index) => ({
      userMessageId: `message-${index + 1}`,
      title,
      message,
      sendDateTime: serverTime(daysAgo, time),
      isSeen,
      isImportant,
    }),
  );

  registerDevFixture('user', 'GET', 'message/list', () => messages);
  registerDevFixture('user', 'PUT', 'message/seen/*', (_body, path) => {
    // The service encodes the id for the path, so it has to be decoded before it is compared. An
    // unknown id is refused with a 404.
    const id = decodeURIComponent(lastSegment(path));
    const message = messages.find(({ userMessageId }) => userMessageId === id);
    if (!message) throw new DevFixtureRefusal(404);
    message.isSeen = true;
    return null;
  });
  registerDevFixture('user', 'PUT', 'message/seenAll', () => {
    messages.forEach(message => {
      message.isSeen = true;
    });
    return null;
  });
}
