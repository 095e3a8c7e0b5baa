/*
 * Supplies the sample titles, system and categories of the support feature. The ids come from the
 * tables in states, and the titles are grouped by the domains of SUPPORT_CONSTANT_DOMAINS, so
 * constantsOf can list one domain while titleOf searches them all.
 */
import { sampleId } from '@/features/sampleBusiness/ids';

import { SUPPORT_CONSTANT_DOMAINS, type SupportCategory, type SupportConstant, type Titles } from '../rules';
import { PRIORITY_TONE, SUPPORT_APPROVAL_ID as APPROVAL, SUPPORT_STATUS_ID as STATUS } from '../states';

/**
 * Relies on PRIORITY_TONE listing its ids from lowest to highest. These string keys keep their
 * insertion order, so reordering that table would silently swap the names here.
 */
const [low, normal, high, urgent] = Object.keys(PRIORITY_TONE);
export const PRIORITY = { low, normal, high, urgent };

const TITLES: Record<string, Titles> = {
  [SUPPORT_CONSTANT_DOMAINS.status]: {
    [STATUS.new]: 'جدید',
    [STATUS.inReview]: 'در حال بررسی',
    [STATUS.waitingForCustomer]: 'در انتظار مشتری',
    [STATUS.replied]: 'پاسخ داده شد',
    [STATUS.referred]: 'ارجاع‌شده',
    [STATUS.inProgress]: 'در دست اقدام',
    [STATUS.technicalReview]: 'بررسی فنی',
    [STATUS.resolved]: 'حل‌شده',
    [STATUS.closed]: 'بسته',
    [STATUS.rejected]: 'رد',
    [STATUS.cancelled]: 'لغو',
  },
  [SUPPORT_CONSTANT_DOMAINS.priority]: { [low]: 'کم', [normal]: 'عادی', [high]: 'زیاد', [urgent]: 'فوری' },
  [SUPPORT_CONSTANT_DOMAINS.approvalState]: {
    [APPROVAL.draft]: 'پیش‌نویس',
    [APPROVAL.pendingApproval]: 'در انتظار تأیید',
    [APPROVAL.approved]: 'تأییدشده',
    [APPROVAL.rejected]: 'تأیید نشد',
  },
};

/**
 * The position of a title in its table becomes displayOrder, from 0; an unknown domain gives an
 * empty list.
 */
export function constantsOf(domain: string): SupportConstant[] {
  return Object.entries(TITLES[domain] ?? {}).map(([id, title = ''], displayOrder) => ({
    id,
    title,
    displayOrder,
  }));
}

/**
 * Needs no domain because the ids differ across the tables; a null or unknown id gives undefined.
 */
export function titleOf(id: string | null | undefined): string | undefined {
  return Object.values(TITLES).find(titles => titles[id ?? ''])?.[id ?? ''];
}

/**
 * Numbers 900 to 904 stay below those of the seeded tickets, 1001 to 1026, which also use the
 * 'ticket' kind of sampleId.
 */
export const system = { systemId: sampleId('ticket', 900), code: 'korvanta', name: 'کوروانتا' };

export const categories: SupportCategory[] = [
  {
    categoryId: sampleId('ticket', 901),
    title: 'گزارش خطا',
    defaultPriorityId: high,
    children: [
      { categoryId: sampleId('ticket', 903), title: 'فروش و فاکتور', defaultPriorityId: urgent },
      { categoryId: sampleId('ticket', 904), title: 'انبار', defaultPriorityId: high },
    ],
  },
  { categoryId: sampleId('ticket', 902), title: 'پرسش و راهنمایی', defaultPriorityId: null },
];
