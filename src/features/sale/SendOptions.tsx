/*
 * Draws the fields for sending a document: how it is sent, the recipient's number and the paper
 * size. The component keeps no state of its own. Its values come in through props and edits go out
 * through the callbacks, so a field changes only when the parent stores the new value and passes
 * it back. The number field is left out while the mode is `print`; the paper size shows in all
 * modes.
 */
import { toPersianDigits } from '@/core/format/digits';
import { typedMobile } from '@/core/format/mobile';
import { REPORT_PAGE_SIZE_OPTIONS, type ReportPageSize } from '@/core/server/reports';
import { SegmentedControl, SelectField, TextField } from '@/design';

import type { PrintMode } from './printing';

const MODES: { value: PrintMode; label: string }[] = [
  { value: 'print', label: 'فقط چاپ' },
  { value: 'sms', label: 'پیامک' },
  { value: 'printAndSms', label: 'چاپ و پیامک' },
];

interface SendOptionsProps {
  mode: PrintMode;
  onModeChange: (mode: PrintMode) => void;
  /** The modes to choose from; all if missing. */
  modes?: readonly PrintMode[];
  /**
   * Persian digits are applied only for display. Typed text goes through `typedMobile` before it
   * reaches `onMobileChange`, so the parent never stores the displayed form.
   */
  mobile: string;
  onMobileChange: (mobile: string) => void;
  mobileError?: string;
  pageSize: ReportPageSize;
  /**
   * Not called when the select reports an empty value, so the parent keeps its last size.
   */
  onPageSizeChange: (pageSize: ReportPageSize) => void;
  testID: string;
}

/** Fields for how a document reaches the customer: on paper, by text message, or both. */
export function SendOptions({
  mode,
  onModeChange,
  modes,
  mobile,
  onMobileChange,
  mobileError,
  pageSize,
  onPageSizeChange,
  testID,
}: SendOptionsProps) {
  return (
    <>
      <SegmentedControl
        testID={`${testID}-mode`}
        accessibilityLabel="نوع ارسال"
        options={MODES.filter(({ value }) => modes?.includes(value) ?? true)}
        value={mode}
        onChange={onModeChange}
      />
      {mode !== 'print' && (
        <TextField
          testID={`${testID}-mobile`}
          label="شماره همراه گیرنده"
          value={toPersianDigits(mobile)}
          onChangeText={text => onMobileChange(typedMobile(text))}
          error={mobileError}
          keyboardType="number-pad"
          ltr
        />
      )}
      <SelectField
        testID={`${testID}-page-size`}
        label="قطع کاغذ برای چاپ"
        options={REPORT_PAGE_SIZE_OPTIONS}
        value={pageSize}
        onChange={size => size && onPageSizeChange(size)}
      />
    </>
  );
}
