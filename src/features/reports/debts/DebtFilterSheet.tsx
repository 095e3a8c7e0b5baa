/*
 * Edits a draft of the debt filters in a sheet. Each field passes only its own change to edit, and
 * the draft goes to the caller when the sheet is applied. Clearing doesn't empty the draft first
 * but applies the empty filters directly. Texts stay as typed here; debtListFiltersOf turns them
 * into numbers, dates and nulls later.
 */
import { StyleSheet, View } from 'react-native';

import { ChipGroup, DateRangeField, FormSection, TextField, useTheme } from '@/design';
import { type FilterOpening, FilterSheet, useFilterDraft } from '@/patterns';

import { AGING_CHOICES, type DebtSheetFilters, EMPTY_SHEET_FILTERS } from './filters';

/**
 * The fields that hold plain text. The aging is picked from chips and the dates are Date or null,
 * so bound must not be used for those three.
 */
type TypedField = Exclude<keyof DebtSheetFilters, 'aging' | 'dueFrom' | 'dueTo'>;

/**
 * The const assertion keeps 'number-pad' a literal type instead of a plain string, as a keyboard
 * type prop needs.
 */
const NUMERIC = { keyboardType: 'number-pad', ltr: true } as const;

/**
 * The name goes into the React key and the test ids, so "amount" gives "input-debts-amount-from".
 * The from and to entries must be text fields of the filters; their literal types let bound check
 * that.
 */
const RANGES = [
  { name: 'amount', title: 'مبلغ بدهی (ریال)', from: 'amountFrom', to: 'amountTo' },
  { name: 'overdue', title: 'روز معوق', from: 'overdueFrom', to: 'overdueTo' },
] as const;

/**
 * The value is taken out to start the draft, and the other props go on to FilterSheet. They are
 * spread first, so that the onApply and onClear written after them win.
 */
export function DebtFilterSheet({ value, ...sheet }: FilterOpening<DebtSheetFilters>) {
  const { space } = useTheme();
  const { filters, edit } = useFilterDraft(value);
  // Makes the value and the change handler for one text field. For bound('amountTo'), typing "9"
  // calls edit({ amountTo: '9' }).
  const bound = (field: TypedField) => ({
    value: filters[field],
    onChangeText: (text: string) => edit({ [field]: text }),
  });

  return (
    <FilterSheet
      {...sheet}
      testID="sheet-debts-filters"
      title="فیلترهای بدهی‌ها"
      onApply={() => sheet.onApply(filters)}
      onClear={() => sheet.onApply(EMPTY_SHEET_FILTERS)}
    >
      <FormSection title="بازهٔ سن بدهی">
        <ChipGroup
          testID="debts-aging"
          accessibilityLabel="بازهٔ سن بدهی"
          options={AGING_CHOICES}
          value={filters.aging}
          onChange={aging => edit({ aging })}
        />
      </FormSection>
      <FormSection title="کد و شماره فاکتور">
        <TextField testID="input-debts-code" label="کد تفصیلی" {...NUMERIC} {...bound('buyerDetailCode')} />
        <TextField
          testID="input-debts-purchase-invoice"
          label="شماره فاکتور خرید"
          {...bound('description')}
        />
        <TextField
          testID="input-debts-sales-invoice"
          label="شماره فاکتور فروش"
          {...bound('salesInvoiceNo')}
        />
      </FormSection>
      {RANGES.map(({ name, title, from, to }) => (
        <FormSection key={name} title={title}>
          <View style={[styles.pair, { gap: space[2] }]}>
            <View style={styles.half}>
              <TextField testID={`input-debts-${name}-from`} label="از" {...NUMERIC} {...bound(from)} />
            </View>
            <View style={styles.half}>
              <TextField testID={`input-debts-${name}-to`} label="تا" {...NUMERIC} {...bound(to)} />
            </View>
          </View>
        </FormSection>
      ))}
      <FormSection title="تاریخ سررسید">
        <DateRangeField
          testID="input-debts-due"
          value={{ from: filters.dueFrom, to: filters.dueTo }}
          onChange={({ from, to }) => edit({ dueFrom: from, dueTo: to })}
        />
      </FormSection>
    </FilterSheet>
  );
}

const styles = StyleSheet.create({ pair: { flexDirection: 'row' }, half: { flex: 1 } });
