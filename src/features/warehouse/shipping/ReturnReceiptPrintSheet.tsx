/*
 * Lets the user choose a paper size and prints the receipt of a return. The size starts as the one
 * last used on this device, and confirming both remembers the choice and starts the print, which
 * closes the sheet through onClose.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { createDeviceChoice } from '@/core/device/deviceChoice';
import {
  DEFAULT_REPORT_PAGE_SIZE,
  REPORT_PAGE_SIZE_OPTIONS,
  type ReportPageSize,
} from '@/core/server/reports';
import { AppText, ChipGroup, useTheme } from '@/design';
import { ConfirmSheet } from '@/patterns';

import type { RowSheetProps } from '../requisitions/widgets/rowSheet';
import { usePrintReturnReceipt } from './prints';

/**
 * Stored text is accepted only if it is still one of the offered sizes; anything else reads as the
 * default, so an outdated value can't reach the report.
 */
const lastPageSize = createDeviceChoice<ReportPageSize>('warehouse.reportPageSize', {
  read: text =>
    REPORT_PAGE_SIZE_OPTIONS.find(({ value }) => value === text)?.value ?? DEFAULT_REPORT_PAGE_SIZE,
  write: size => size,
});

export function ReturnReceiptPrintSheet({ row, ...sheet }: RowSheetProps) {
  const { space } = useTheme();
  const print = usePrintReturnReceipt(row.orderHeaderReturnId ?? '', sheet.onClose);
  const lastUsed = lastPageSize.useValue();
  // The default of the destructuring applies while the state is undefined, so the chips follow the
  // remembered size until the user picks one.
  const [pageSize = lastUsed, setPageSize] = useState<ReportPageSize>();

  // The size is remembered on confirm, so a choice that is then cancelled is forgotten. Neither
  // call is awaited, and printing doesn't wait for the size to be stored.
  function confirm() {
    void lastPageSize.set(pageSize);
    void print.run(pageSize);
  }

  return (
    <ConfirmSheet
      {...sheet}
      title="چاپ رسید بازگشتی"
      confirmLabel="چاپ"
      change={print}
      onConfirm={confirm}
      testID="sheet-return-print"
      confirmTestID="btn-return-print"
      cancelTestID="btn-return-print-cancel"
    >
      <View style={{ gap: space[2] }}>
        <AppText variant="label">قطع کاغذ</AppText>
        <ChipGroup
          options={REPORT_PAGE_SIZE_OPTIONS}
          value={pageSize}
          onChange={setPageSize}
          accessibilityLabel="قطع کاغذ"
          testID="return-print-size"
        />
      </View>
    </ConfirmSheet>
  );
}
