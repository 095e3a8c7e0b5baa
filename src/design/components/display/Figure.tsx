import type { TextVariant } from '../../theme/theme';
import { AmountFigure } from '../money/AmountFigure';
import { AmountValue } from '../money/AmountValue';

export interface FigureProps {
  value: string;
  /** The whole amount behind a short `value`; a tap reveals it. */
  full?: string;
  variant?: TextVariant;
  testID: string;
}

/** A figure that the caller has formatted: an amount when there is a full text behind it, else plain text. */
export function Figure({ value, full, variant, testID }: FigureProps) {
  if (!full) return <AmountFigure value={value} variant={variant} />;
  return <AmountValue compact value={value} full={full} variant={variant} testID={testID} />;
}
