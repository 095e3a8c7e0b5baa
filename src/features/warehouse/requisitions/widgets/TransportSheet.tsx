/*
 * Shows the form for a shipment's carrier, bill number, cost and description. The user's changes
 * are kept apart from the initial values and laid over them at each render, so the fields show the
 * merged draft. Confirming checks the bill's number first and then hands over both the draft and
 * the bare changes. The sheet doesn't close itself after submitting; `change` and the callbacks
 * leave that to the caller.
 */
import { useState } from 'react';

import { toLatinDigits, toPersianDigits } from '@/core/format/digits';
import { formatMoneyInput } from '@/core/format/money';
import { parseAmount } from '@/core/format/numberInput';
import { AppText, TextField, useTheme } from '@/design';
import { type Progress, ConfirmSheet, Icon } from '@/patterns';

import { NoteField } from '../../kit';
import { DESCRIPTION_MAX } from '../rules';
import type { TransportValues } from '../transport';

const BILL_REQUIRED_MESSAGE = 'شماره بارنامه را وارد کنید';
/** Fifteen digits with their separators. Longer numbers would lose their last digits. */
const COST_LENGTH = 19;

interface TransportSheetProps {
  visible: boolean;
  title: string;
  subtitle?: string;
  warning?: string;
  message?: string;
  initial: TransportValues;
  /** If false, the form has only the description. */
  showShipping?: boolean;
  /** If true, the user can't change the bill's number; if false, it is required. */
  billLocked?: boolean;
  /**
   * Replaces the default message when a required bill number is missing.
   */
  billRequiredMessage?: string;
  confirmLabel: string;
  change: Progress;
  /** `edits` has only the fields that the user has edited. */
  onSubmit: (values: TransportValues, edits: Partial<TransportValues>) => void;
  onClose: () => void;
  testID: string;
}

/** The carrier form. Use it in a `SheetSlot`, which resets it at each opening. */
export function TransportSheet({
  subtitle,
  initial,
  showShipping = true,
  billLocked = false,
  billRequiredMessage = BILL_REQUIRED_MESSAGE,
  change,
  onSubmit,
  ...sheet
}: TransportSheetProps) {
  // Read without being removed from `sheet`, so `ConfirmSheet` still receives it through the
  // spread.
  const { testID } = sheet;
  const { color, iconSize } = useTheme();
  // Holds a field once it has been touched, even if the user types the initial value again.
  // Untouched fields keep following `initial`.
  const [edits, setEdits] = useState<Partial<TransportValues>>({});
  const [billError, setBillError] = useState('');
  // The edits come last, so a cleared field wins too: an initial cost of 500 with an edit of null
  // gives null.
  const draft = { ...initial, ...edits };
  // Merges into the latest state, not the rendered one, so two edits before the next render both
  // survive.
  const edit = (values: Partial<TransportValues>) => setEdits(last => ({ ...last, ...values }));

  // The number is stored with Latin digits and turned into Persian ones only for display. Typing
  // also resets the message that `submit` has set.
  function editBill(text: string) {
    edit({ billOfLanding: toLatinDigits(text) });
    setBillError('');
  }

  function submit() {
    // A number of spaces only counts as missing. The check is skipped if the field is hidden or
    // locked, because the user couldn't correct it there.
    if (showShipping && !billLocked && !draft.billOfLanding.trim()) setBillError(billRequiredMessage);
    else onSubmit(draft, edits);
  }

  // A cost of zero is treated as no cost: it isn't shown as a number, and an entry that parses to
  // zero is stored as null.
  return (
    <ConfirmSheet {...sheet} change={change} onConfirm={submit} confirmTestID={`${testID}-submit`}>
      {!!subtitle && (
        <AppText variant="label" tone="secondary">
          {subtitle}
        </AppText>
      )}
      {showShipping && (
        <>
          <TextField
            label="نام باربری"
            value={draft.transporterCompanyName}
            onChangeText={transporterCompanyName => edit({ transporterCompanyName })}
            testID={`${testID}-carrier`}
          />
          <TextField
            label={billLocked ? 'شماره بارنامه' : 'شماره بارنامه *'}
            value={toPersianDigits(draft.billOfLanding)}
            onChangeText={editBill}
            error={billError}
            editable={!billLocked}
            leading={billLocked && <Icon name="lock-outline" size={iconSize.sm} color={color.textMuted} />}
            ltr
            testID={`${testID}-bill`}
          />
          <TextField
            label="مبلغ کرایه (ریال)"
            value={formatMoneyInput(String(draft.transportationCost || ''))}
            onChangeText={text => edit({ transportationCost: parseAmount(text).value || null })}
            inputMode="numeric"
            maxLength={COST_LENGTH}
            ltr
            testID={`${testID}-cost`}
          />
        </>
      )}
      <NoteField
        label="توضیحات"
        value={draft.description}
        max={DESCRIPTION_MAX}
        counter={`${toPersianDigits(DESCRIPTION_MAX - draft.description.length)} نویسه مانده`}
        onChangeText={description => edit({ description })}
        testID={`${testID}-description`}
      />
    </ConfirmSheet>
  );
}
