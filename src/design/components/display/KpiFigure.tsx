import type { TextVariant } from '../../theme/theme';
import { useAmountDisplayMode } from '../money/amountDisplay';
import { AmountFigure } from '../money/AmountFigure';
import { AmountValue } from '../money/AmountValue';
import type { KpiItem } from './kpiRows';

/** The figure with its unit. A tap on a short figure also shows the full amount. */
export function KpiFigure({ item, variant }: { item: KpiItem; variant: TextVariant }) {
  const mode = useAmountDisplayMode();
  const { key, value, full, unit } = item;
  if (!full || mode === 'exact') return <AmountFigure value={full || value} unit={unit} variant={variant} />;
  return (
    <AmountValue
      compact
      value={value}
      full={full}
      unit={unit}
      variant={variant}
      testID={`kpi-${key}-amount`}
    />
  );
}
