/*
 * Defines the kinds of decision and the texts that go with them. The kind ties these together: it
 * is the key in CONFIRM_TEXT and SUCCESS_TEXT and selects the branch in confirmMessage, so a new
 * kind needs an entry in all three.
 */
import { DiscrepancyKind } from './rules';

export type RowDecisionKind = 'approveDetail' | 'rejectDetail';
export type FinalDecisionKind = 'approveMaster' | 'rejectMaster';

/** A decision that the user has to confirm. `label` names the row or the discrepancy in the confirmation. */
export type DiscrepancyDecision = { masterId: string; label: string } & (
  | { kind: RowDecisionKind; detailId: string }
  | { kind: FinalDecisionKind; discrepancyKind: string; detailId?: undefined }
);

/**
 * DecisionSheet adds its warning line where isDanger is true. approveMaster has no such line, but
 * its message ends with the IRREVERSIBLE sentence.
 */
export const CONFIRM_TEXT = {
  approveDetail: { title: 'تایید ردیف مغایرت', confirmLabel: 'تایید ردیف', isDanger: false },
  rejectDetail: { title: 'رد ردیف مغایرت', confirmLabel: 'رد ردیف', isDanger: true },
  approveMaster: { title: 'تایید نهایی مغایرت', confirmLabel: 'تایید نهایی', isDanger: false },
  rejectMaster: { title: 'رد نهایی مغایرت', confirmLabel: 'رد نهایی', isDanger: true },
};

export const SUCCESS_TEXT = {
  approveDetail: 'ردیف مغایرت تایید شد.',
  rejectDetail: 'ردیف مغایرت رد شد.',
  approveMaster: 'مغایرت به‌طور نهایی تایید شد.',
  rejectMaster: 'مغایرت به‌طور نهایی رد شد.',
};

/**
 * Shared by the final buttons and the dev fixtures, so a press that comes too early and a refused
 * request give the same words.
 */
export const FINALIZE_BLOCKED = 'ابتدا همه ردیف‌های این مغایرت را تایید یا رد کنید.';

const IRREVERSIBLE = 'این عملیات قابل بازگشت نیست.';

/** What a final approval does on the server, for each kind of discrepancy. */
const EFFECTS: Record<string, string | undefined> = {
  [DiscrepancyKind.Receipt]: 'پس از تایید، سند اصلاحی میان حساب تامین‌کننده و «سفارشات در راه» صادر می‌شود.',
  [DiscrepancyKind.ReturnedPurchase]: 'پس از تایید، سند اصلاحی حساب تامین‌کننده صادر می‌شود.',
  [DiscrepancyKind.ReturnedSale]: 'پس از تایید، سند اصلاحی حساب مشتری صادر می‌شود.',
  [DiscrepancyKind.SendShortage]:
    'پس از تایید، مقدار تخصیص به مقدار ارسال‌شده اصلاح و طلب از مشتری به همان اندازه کم می‌شود.',
  [DiscrepancyKind.WarehouseTransfer]: 'پس از تایید، اختلاف پذیرفته می‌شود. سند مالی صادر نمی‌شود.',
};

/**
 * The id is lower-cased before the lookup, so the keys in EFFECTS must be lower case to be found.
 * A kind without an entry gets the general sentence about corrections.
 */
function approveMasterEffect(kindId: string): string {
  return `${EFFECTS[kindId.toLowerCase()] ?? 'پس از تایید، اصلاحات لازم ثبت می‌شود.'} ${IRREVERSIBLE}`;
}

export function confirmMessage(decision: DiscrepancyDecision): string {
  const { label } = decision;
  // The switch is on `decision.kind`, not on a copy of it, because that narrows `decision` and
  // makes discrepancyKind available in the approveMaster branch.
  switch (decision.kind) {
    case 'approveDetail':
      return `مغایرت ردیف «${label}» تایید می‌شود. پس از تایید، این ردیف قابل ویرایش نخواهد بود.`;
    case 'rejectDetail':
      return `مغایرت ردیف «${label}» رد می‌شود. این ردیف در سند حسابداری لحاظ نخواهد شد.`;
    case 'approveMaster':
      return `مغایرت «${label}» به‌طور نهایی تایید می‌شود. ${approveMasterEffect(decision.discrepancyKind)}`;
    case 'rejectMaster':
      return `مغایرت «${label}» به‌طور نهایی رد می‌شود. هیچ تغییری در کاردکس یا حسابداری ایجاد نخواهد شد. ${IRREVERSIBLE}`;
  }
}
