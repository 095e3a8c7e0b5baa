/*
 * Offers a row of chips of which one stage, or the chip for all, is selected. The parent owns the
 * choice: a press only reports the new value through `onSelect`.
 */
import { useTheme } from '../../theme/ThemeProvider';
import { ScrollRow } from '../frame/ScrollRow';
import { FilterChip } from './FilterChip';
import { stagePalette } from './stagePalette';

interface StageFilterProps {
  /**
   * Each name is label, React key and part of the test ID, so names must not repeat.
   */
  stages: readonly string[];
  selected: string | null;
  /** Null means all stages. */
  onSelect: (stage: string | null) => void;
  testID: string;
}

/** One chip for all stages, and one for each stage. */
export function StageFilter({ stages, selected, onSelect, testID }: StageFilterProps) {
  // A press on the selected stage reports null and so returns to all stages. The chip for all
  // reports null every time, even if it is already selected.
  const theme = useTheme();
  const { bgSurfaceSunken, borderStrong, textPrimary } = theme.color;
  return (
    <ScrollRow>
      <FilterChip
        label="همه"
        palette={{ background: bgSurfaceSunken, border: borderStrong, text: textPrimary }}
        selected={selected === null}
        onPress={() => onSelect(null)}
        testID={`${testID}-filter-all`}
      />
      {stages.map(stage => (
        <FilterChip
          key={stage}
          label={stage}
          palette={stagePalette(theme, stage)}
          selected={stage === selected}
          onPress={() => onSelect(stage === selected ? null : stage)}
          testID={`${testID}-filter-${stage}`}
        />
      ))}
    </ScrollRow>
  );
}
