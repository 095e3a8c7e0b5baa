/*
 * Shows the names of the cars that an item fits as rounded chips, which wrap onto further lines.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';

import { Card } from './Card';

export function FittingCars({ cars }: { cars: string[] }) {
  const { color, radius, space } = useTheme();
  // Without this, an item with no cars would show a card with a title and no content.
  if (cars.length === 0) return null;
  // The index is part of each key because a name may occur twice in `cars`.
  return (
    <Card title="مناسب برای خودروها" icon="car-outline">
      <View style={[styles.chips, { gap: space[2] }]}>
        {cars.map((car, index) => (
          <View
            key={`${index} ${car}`}
            style={{
              paddingHorizontal: space[3],
              paddingVertical: space[1],
              borderRadius: radius.full,
              backgroundColor: color.bgSurfaceSunken,
            }}
          >
            <AppText variant="caption">{car}</AppText>
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap' } });
