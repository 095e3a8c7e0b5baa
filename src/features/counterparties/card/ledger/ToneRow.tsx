/*
 * Shows a labelled amount in the colour of its tone, unless the amount is zero.
 */
import { AppText, type Tone, toneColors, useTheme } from '@/design';
import { FactRow } from '@/patterns';

import { isZeroAmount, rialOf } from '../display';

interface ToneRowProps {
  label: string;
  text: string | null | undefined;
  value: number | null | undefined;
  tone: Tone;
}

/** A debit or a credit; zero has no colour. */
export function ToneRow({ label, text, value, tone }: ToneRowProps) {
  // Without a number the text decides: "0,000" or a blank counts as zero and keeps the default
  // colour.
  const { fg } = toneColors(useTheme(), tone);
  return (
    <FactRow
      label={label}
      value={
        <AppText variant="label" style={!isZeroAmount(text, value) && { color: fg }}>
          {rialOf(text, value)}
        </AppText>
      }
    />
  );
}
