/*
 * Moves a supplier between the stored record, whose values may be null, and the form, which has
 * only texts and booleans. vendorFormOf fills the form, vendorFormProblem checks it, and
 * buildVendorBody makes the body to send. The check has to come first, because buildVendorBody
 * would turn a blank commission into 0 and an unreadable one into NaN. The form and body types are
 * derived from these functions, so a new field starts there.
 */
import { digitsOnly, toLatinDigits } from '@/core/format/digits';
import { textOf } from '@/core/server/records';

import { firstProblem, isFilled } from '../rules';

/** A supplier. */
export interface OwnerSource {
  ownerSourceId: string;
  ownerId?: string | null;
  detailId?: string | null;
  ownerSourceName?: string | null;
  nickName?: string | null;
  nationalCode?: string | null;
  nationalId?: string | null;
  detailCode?: number | null;
  purchaseCommissionPercent?: number | null;
  isActive?: boolean | null;
  /** Customers can choose this supplier, and so see its name. */
  isBuyerSelectable?: boolean | null;
  isFreightCostReimbursable?: boolean | null;
  defaultPurchaseWarehouseId?: string | null;
  /** The supplier can be deleted only if this is true. */
  vendorCanDelete?: boolean | null;
}

export type VendorForm = ReturnType<typeof vendorFormOf>;
export type VendorBody = ReturnType<typeof buildVendorBody>;

/**
 * Takes a partial record, so that the empty form can be made the same way. Missing values become
 * empty texts and false, which spares the inputs a null check.
 */
export function vendorFormOf(row: Partial<OwnerSource>) {
  return {
    nationalCode: textOf(row.nationalCode),
    nationalId: textOf(row.nationalId),
    ownerSourceName: textOf(row.ownerSourceName),
    nickName: textOf(row.nickName),
    detailCode: textOf(row.detailCode),
    purchaseCommissionPercent: textOf(row.purchaseCommissionPercent),
    defaultPurchaseWarehouseId: textOf(row.defaultPurchaseWarehouseId),
    isActive: !!row.isActive,
    isBuyerSelectable: row.isBuyerSelectable === true,
    isFreightCostReimbursable: row.isFreightCostReimbursable === true,
  };
}

export function emptyVendorForm(): VendorForm {
  // A new supplier starts as active, with the other flags off.
  return vendorFormOf({ isActive: true });
}

/**
 * Digits and the decimal sign are both converted, since Number can't read the Persian ones: '۱۲٫۵'
 * becomes '12.5'.
 */
const numberText = (text: string) => toLatinDigits(text).replace('٫', '.').trim();

export function vendorFormProblem(form: VendorForm, skipIdentity: boolean): string | null {
  // Either code is enough. Only the number of digits is checked.
  const hasIdentity =
    digitsOnly(form.nationalCode).length === 10 || digitsOnly(form.nationalId).length === 11;
  const commission = numberText(form.purchaseCommissionPercent);
  // The format check stands before the range check, so the range is only reported for a plain
  // decimal number. The pattern allows no sign, which rules out negative values, and 100.01 passes
  // it but then fails the range.
  return firstProblem([
    [skipIdentity || hasIdentity, 'کد ملی یا شناسه ملی را وارد کنید.'],
    [isFilled(form.ownerSourceName), 'نام تامین‌کننده را وارد کنید.'],
    [commission !== '', 'درصد کمیسیون خرید الزامی است.'],
    [/^\d+(\.\d{1,2})?$/.test(commission), 'درصد کمیسیون حداکثر دو رقم اعشار دارد.'],
    [Number(commission) <= 100, 'درصد کمیسیون باید بین ۰ تا ۱۰۰ باشد.'],
    [form.defaultPurchaseWarehouseId !== '', 'انبار پیش‌فرض خرید را انتخاب کنید.'],
  ]);
}

/** The name is only sent for a new supplier. */
export function buildVendorBody(form: VendorForm, row: OwnerSource | null) {
  // The empty text has to be excluded below, because Number turns it into 0. Text such as 12a
  // isn't finite as a number, and becomes null.
  const detailCode = numberText(form.detailCode);
  // With a row, its ids go along and the name stays out; without one, it is the other way round.
  // Blank codes, nickname and warehouse are sent as null, not as empty texts.
  return {
    ...(row && {
      ownerSourceId: row.ownerSourceId,
      ownerId: row.ownerId ?? null,
      detailId: row.detailId ?? null,
    }),
    nationalCode: digitsOnly(form.nationalCode) || null,
    nationalId: digitsOnly(form.nationalId) || null,
    nickName: form.nickName.trim() || null,
    detailCode: detailCode !== '' && Number.isFinite(Number(detailCode)) ? Number(detailCode) : null,
    isActive: form.isActive,
    isBuyerSelectable: form.isBuyerSelectable,
    isFreightCostReimbursable: form.isFreightCostReimbursable,
    purchaseCommissionPercent: Number(numberText(form.purchaseCommissionPercent)),
    defaultPurchaseWarehouseId: form.defaultPurchaseWarehouseId || null,
    ...(!row && { ownerSourceName: form.ownerSourceName.trim() }),
  };
}

/**
 * Inactive is the remainder, so a supplier with an unset flag counts as inactive: 5 rows with 3
 * active give 2. Selectable suppliers are counted among all rows, so that number overlaps with the
 * other two.
 */
export function vendorCounts(rows: readonly OwnerSource[]) {
  const active = rows.filter(({ isActive }) => isActive).length;
  const selectable = rows.filter(({ isBuyerSelectable }) => isBuyerSelectable).length;
  return { all: rows.length, active, inactive: rows.length - active, selectable };
}
