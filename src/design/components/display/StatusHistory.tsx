/*
 * Narrows the entries to one stage, cuts the result to `limit` and draws a row for each entry that
 * is left. The chosen stage and the expanded flag are the component's own state; the lists are
 * worked out again at each render, so new entries take effect at once. The filter bar and the pill
 * in a row both set the same stage.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { ShowAllToggle } from './ShowAllToggle';
import { StageFilter } from './StageFilter';
import { type StatusHistoryEntry, stagesOf } from './statusHistoryEntry';
import { StatusHistoryRow } from './StatusHistoryRow';

export interface StatusHistoryProps {
  /**
   * Drawn in the given order, without sorting. The ids must be unique, as they are the React keys.
   */
  entries: readonly StatusHistoryEntry[];
  /** How many rows are shown until the user asks for all. */
  limit?: number;
  showCount?: boolean;
  testID: string;
}

/** The changes of a document as a timeline, which the user can filter by stage. */
export function StatusHistory({ entries, limit = Infinity, showCount = true, testID }: StatusHistoryProps) {
  const { space } = useTheme();
  // Isn't reset when the entries lose this stage, so the filter applies again if later entries
  // have it.
  const [chosenStage, setChosenStage] = useState<string | null>(null);
  const [expanded, setExpanded] = useState(false);

  const stages = stagesOf(entries);
  // If new entries lack the chosen stage, the user can't deselect it, so it must not filter.
  const stage = chosenStage !== null && stages.includes(chosenStage) ? chosenStage : null;
  // The filter comes before the limit: with a limit of 2, a stage that only the third and fourth
  // entries have still shows both.
  const filtered = stage === null ? entries : entries.filter(entry => entry.stage === stage);
  const shown = expanded ? filtered : filtered.slice(0, limit);

  // The count and the toggle go by `filtered`, not by `shown`, so the count includes hidden rows
  // and the toggle stays after expanding, to collapse the list again. `isLast` goes by `shown`, so
  // the connecting line ends at the last visible row.
  return (
    <View testID={testID} style={{ gap: space[2] }}>
      {stages.length > 1 && (
        <StageFilter stages={stages} selected={stage} onSelect={setChosenStage} testID={testID} />
      )}
      {showCount && (
        <AppText variant="caption" tone="muted" testID={`${testID}-count`}>
          {`${toPersianDigits(filtered.length)} رویداد`}
        </AppText>
      )}
      <View>
        {shown.map((entry, index) => (
          <StatusHistoryRow
            key={entry.id}
            entry={entry}
            isLast={index === shown.length - 1}
            isStageSelected={!!entry.stage && entry.stage === stage}
            onStagePress={() => setChosenStage(entry.stage === stage ? null : (entry.stage ?? null))}
            testID={testID}
          />
        ))}
      </View>
      {filtered.length > limit && (
        <ShowAllToggle
          count={filtered.length}
          expanded={expanded}
          onPress={() => setExpanded(!expanded)}
          testID={`${testID}-toggle`}
        />
      )}
    </View>
  );
}
