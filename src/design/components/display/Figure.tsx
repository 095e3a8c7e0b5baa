import type { TextVariant } from '../../theme/theme';
import { AmountFigure } from '../money/AmountFigure';
import { AmountValue } from '../money/AmountValue';

export interface FigureProps {
  value: string;
  /** The full amount, if `value` is a short form. A tap shows it. */
  full?: string;
  variant?: TextVariant;
  testID: string;
}

/** A figure that is already formatted: an amount if it has `full`, else plain text. */
export function Figure({ value, full, variant, testID }: FigureProps) {
  if (!full) return <AmountFigure value={value} variant={variant} />;
  return <AmountValue compact value={value} full={full} variant={variant} testID={testID} />;
}
