/*
 * Draws one attached photo with a round remove button over its corner. The photo itself stays with
 * the parent, which is told about a press through onRemove.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { useTheme } from '@/design';
import { Icon } from '@/patterns';

interface PhotoThumbnailProps {
  uri: string;
  /** The photo's position, from 1. */
  number: number;
  onRemove: () => void;
}

export function PhotoThumbnail({ uri, number, onRemove }: PhotoThumbnailProps) {
  const { color, iconSize, radius, space } = useTheme();
  // Used for the picture and inside the button's label, so that a screen reader tells which photo
  // the button removes.
  const name = `عکس ${toPersianDigits(number)}`;
  // The testIDs contain the position, not the photo. After the first of two is removed, the second
  // becomes photo-1. The hit slop widens the touch area beyond the small button.
  return (
    <View testID={`photo-${number}`}>
      <Image
        accessible
        accessibilityLabel={name}
        source={uri}
        contentFit="cover"
        style={[styles.picture, { borderRadius: radius.lg, backgroundColor: color.bgSurfaceSunken }]}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`حذف ${name}`}
        hitSlop={space[2]}
        onPress={onRemove}
        testID={`photo-${number}-remove`}
        style={[styles.remove, { top: space[1], end: space[1], backgroundColor: color.bgSurface }]}
      >
        <Icon name="close" size={iconSize.xs} color={color.textPrimary} />
      </Pressable>
    </View>
  );
}

/**
 * The button's radius is half its size, which makes it a circle. It's placed from the end edge, so
 * it changes sides with the layout direction.
 */
const styles = StyleSheet.create({
  picture: { width: 72, height: 72 },
  remove: {
    position: 'absolute',
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
