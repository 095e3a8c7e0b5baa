/*
 * Shows the figures of a dashboard as tiles, with chips to choose a period and a section. The two
 * choices work differently: a period is requested from the parent through `onPeriod` and shows as
 * selected once `data` carries it, while a section is switched here among the data already at
 * hand.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { arrayOf } from '@/core/server/lists';
import { AppText, ChipGroup, useTheme } from '@/design';
import { Caption, RevealArea } from '@/patterns';

import type { AssistantDashboard } from '../payloads';
import { FigureTile } from './FigureTile';

interface DashboardCardProps {
  data: AssistantDashboard;
  /** The new period is selected only when its figures have been loaded. */
  onPeriod: (period: string) => void;
  testID: string;
}

export function DashboardCard({ data, onPeriod, testID }: DashboardCardProps) {
  const { space } = useTheme();
  // Holds the key and not the section itself, because `data` may be replaced while the card stays
  // on the screen.
  const [sectionKey, setSectionKey] = useState<string | null>(null);
  const periods = arrayOf(data.periods);
  const sections = arrayOf(data.sections);
  // Falls back to the first section before any choice, and when new data lacks the chosen one. If
  // `b` was chosen and the next period has only `a`, `a` is shown, and `b` returns with data that
  // has it. Without sections this is undefined, and the text for missing figures appears.
  const section = sections.find(({ key }) => key === sectionKey) ?? sections.at(0);
  const figures = arrayOf(section?.cards);

  return (
    <RevealArea testID={testID} style={{ gap: space[2] }}>
      {periods.length > 0 && (
        <ChipGroup
          options={periods.map(({ key, label }) => ({ value: key, label }))}
          value={data.period ?? periods[0].key}
          onChange={onPeriod}
          accessibilityLabel="دوره"
          testID={`${testID}-periods`}
        />
      )}
      <Caption text={data.range} />
      {section && sections.length > 1 && (
        <ChipGroup
          options={sections.map(({ key, title }) => ({ value: key, label: title || key }))}
          value={section.key}
          onChange={setSectionKey}
          accessibilityLabel="داشبورد"
          testID={`${testID}-sections`}
        />
      )}
      <Caption text={section?.compare_range} />
      {figures.length > 0 ? (
        <View style={[styles.tiles, { rowGap: space[2] }]}>
          {figures.map((figure, place) => (
            <FigureTile key={place} card={figure} testID={`${testID}-card-${place}`} />
          ))}
        </View>
      ) : (
        <AppText tone="secondary">برای این دوره عددی نیست.</AppText>
      )}
    </RevealArea>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
