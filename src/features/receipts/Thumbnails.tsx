/*
 * Lays out server pictures in a row that wraps, and renders nothing when there are no paths.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';
import { ServerThumbnail } from '@/features/catalogue/ServerThumbnail';

/**
 * Positions serve as keys, so the same path may occur twice without a key clash.
 */
export function Thumbnails({ paths }: { paths: readonly string[] }) {
  const { space } = useTheme();
  if (paths.length === 0) return null;
  return (
    <View style={[styles.row, { gap: space[2] }]}>
      {paths.map((path, place) => (
        <ServerThumbnail key={place} path={path} radius="md" />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
