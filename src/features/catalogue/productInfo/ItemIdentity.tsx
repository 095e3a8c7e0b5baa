/*
 * Shows what identifies an item: its first category as a badge, its title, and tiles for the code,
 * the brand and the categories. A part without a value is left out, except the title, which falls
 * back to a placeholder.
 */
import { StyleSheet, View } from 'react-native';

import { isolateCode } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { AppText, Badge, useTheme } from '@/design';

import { codeOf, type GalleryItem, splitNames } from '../rules';
import { InfoTile } from './InfoTile';

export function ItemIdentity({ item }: { item: GalleryItem }) {
  const { space } = useTheme();
  const code = codeOf(item);
  // The first name becomes the badge, while the tile below lists them all, the first included.
  const categories = splitNames(item.categories);

  // The brand's value is aligned to the end only when the code's tile stands beside it. Alone in
  // the row, it starts at the start like the others.
  return (
    <View style={{ gap: space[3] }}>
      {categories.length > 0 && <Badge tone="accent" label={categories[0]} />}
      <AppText variant="heading3" accessibilityRole="header">
        {item.title || MISSING}
      </AppText>
      {(code || item.producer) && (
        <View style={[styles.tiles, { gap: space[3] }]}>
          {!!code && <InfoTile icon="barcode" label="کد فنی" value={isolateCode(code)} />}
          {!!item.producer && (
            <InfoTile icon="tag-outline" label="برند" value={item.producer} alignEnd={code !== ''} />
          )}
        </View>
      )}
      {categories.length > 0 && (
        <View style={styles.tiles}>
          <InfoTile icon="shape-outline" label="دسته‌بندی" value={categories.join('، ')} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ tiles: { flexDirection: 'row' } });
