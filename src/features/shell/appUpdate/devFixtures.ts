/*
 * Registers a made-up answer for the app version request, so that the update sheets and the
 * release notes have data in development. The answer has the wire shape and therefore still passes
 * through `readAppVersionInfo`.
 */
import { registerDevFixture } from '@/core/server/devFixtures';
import { serverTime } from '@/features/sampleBusiness/days';

import type { WireVersionInfo } from './rules';

export function registerAppUpdateDevFixtures(): void {
  // Built once at registration, so each request gets the same object. An installed 1.0.0 gets no
  // update, whereas 0.9.4 is below the minimum and is forced. The bare string among the items of
  // 0.9.4 exercises the reading of plain texts, which become kind "other".
  const info: WireVersionInfo = {
    latestVersion: '1.0.0',
    minSupportedVersion: '1.0.0',
    forceUpdateVersions: [],
    downloadUrl: null,
    storeUrl: null,
    releaseNotes: [
      {
        version: '1.0.0',
        publishedAt: serverTime(3, '10:00'),
        items: [
          { kind: 'feature', text: 'گالری کالاهای فروشنده با جستجو و فیلتر' },
          { kind: 'feature', text: 'چیدن دلخواه نوار پایین' },
          { kind: 'improvement', text: 'باز شدن سریع‌تر فهرست کالاها' },
          { kind: 'bugfix', text: 'اصلاح گرد کردن مبلغ‌ها در پیش‌فاکتور' },
        ],
      },
      {
        version: '0.9.4',
        publishedAt: serverTime(41, '10:00'),
        items: [{ kind: 'bugfix', text: 'رفع خطای ورود با رمز یک‌بار مصرف' }, 'بازنویسی متن پیام‌ها'],
      },
      {
        version: '0.9.0',
        publishedAt: serverTime(96, '10:00'),
        items: [
          { kind: 'feature', text: 'نخستین نسخهٔ آزمایشی' },
          { kind: 'improvement', text: 'نمایش تاریخ‌ها به تقویم شمسی' },
        ],
      },
    ],
  };
  registerDevFixture('public', 'GET', 'app/version', () => info);
}
