/*
 * Lists labelled figures, each with a bar or a text in its place. `BarList` wraps the rows in one
 * `RevealArea`, `BarRow` lays out the texts and decides between bar and text, and `Bar` draws the
 * length. Each row is a single element for screen readers, with its label, value and percentage
 * joined by `spokenTexts`.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { type Tone, toneColors } from '../../theme/tones';
import { RevealArea } from '../money/RevealArea';
import { Figure } from './Figure';
import { spokenTexts } from './spokenTexts';

export interface BarListItem {
  /**
   * May repeat within a list, since the React key also has the index; it also ends the test ID of
   * the figure.
   */
  key: string;
  label: string;
  valueText: string;
  /** The full amount, if `valueText` is a short form. */
  valueFull?: string;
  /** The length of the bar. Without it, the row has no bar. */
  percent?: number | null;
  /**
   * Shown as given and not derived from `percent`, so it can say more than the bar, such as a
   * share above 100.
   */
  percentText?: string;
  tone?: Tone;
}

interface BarListProps {
  items: readonly BarListItem[];
  /**
   * Takes the bar's place when `percent` is null or undefined.
   */
  emptyBarText?: string;
  testID?: string;
}

/** Shares or achievements, each with a bar below it. */
export function BarList({ items, emptyBarText = '—', testID }: BarListProps) {
  const { space } = useTheme();
  return (
    <RevealArea testID={testID} style={{ gap: space[3] }}>
      {items.map((item, index) => (
        <BarRow key={`${index} ${item.key}`} item={item} emptyBarText={emptyBarText} />
      ))}
    </RevealArea>
  );
}

/**
 * A `percent` of 0 still draws an empty track; only a missing one shows `emptyBarText`. An empty
 * `percentText` is left out.
 */
function BarRow({ item, emptyBarText }: { item: BarListItem; emptyBarText: string }) {
  const { space } = useTheme();
  const { key, label, valueText, valueFull, percent, percentText, tone = 'accent' } = item;
  return (
    <View
      accessible
      accessibilityLabel={spokenTexts(label, valueText, percentText)}
      style={{ gap: space[1] }}
    >
      <View style={[styles.line, { columnGap: space[2] }]}>
        <AppText variant="label" numberOfLines={2} style={styles.label}>
          {label}
        </AppText>
        <Figure value={valueText} full={valueFull} testID={`bar-value-${key}`} />
        {!!percentText && (
          <AppText variant="caption" tone="muted">
            {percentText}
          </AppText>
        )}
      </View>
      {percent == null ? (
        <AppText variant="caption" tone="muted">
          {emptyBarText}
        </AppText>
      ) : (
        <Bar percent={percent} tone={tone} />
      )}
    </View>
  );
}

/**
 * The length is kept within 0 to 100: 130 fills the track and -5 leaves it empty.
 */
function Bar({ percent, tone }: { percent: number; tone: Tone }) {
  const theme = useTheme();
  const length = Math.min(100, Math.max(0, percent));
  return (
    <View
      style={[
        styles.track,
        { borderRadius: theme.radius.full, backgroundColor: theme.color.bgSurfaceSunken },
      ]}
    >
      <View style={[styles.fill, { width: `${length}%`, backgroundColor: toneColors(theme, tone).fg }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', alignItems: 'center' },
  // A long figure wraps below the name instead of squeezing it.
  label: { flexGrow: 1, flexBasis: 72 },
  track: { height: 8, overflow: 'hidden' },
  fill: { height: '100%' },
});
