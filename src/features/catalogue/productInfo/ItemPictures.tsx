/*
 * Shows one large picture of an item, a strip of small ones to choose from, and a full-screen view
 * of the large one. The chosen index drives all three: it selects the path for the large picture
 * and the full-screen view, and it marks the thumbnail in the strip.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { useServerImage } from '@/core/server/serverImages';
import { Badge, ImageLightbox, useTheme } from '@/design';
import { ScrollRow, selectedButton, ServerThumbnail } from '@/patterns';

const MAIN_PICTURE = 240;
const STRIP_PICTURE = 60;

interface ItemPicturesProps {
  paths: string[];
  title: string;
}

export function ItemPictures({ paths, title }: ItemPicturesProps) {
  const { color, component, space } = useTheme();
  // The index last tapped, which is limited on reading and not reset. If the fifth of five
  // pictures is chosen (4) and only two remain, the second (1) is shown.
  const [chosen, setChosen] = useState(0);
  const [isZoomed, setIsZoomed] = useState(false);
  // Fewer pictures may replace these while the sheet is open.
  const shown = Math.min(chosen, Math.max(0, paths.length - 1));
  // Undefined when there are no pictures: the limit above then gives 0, and an empty list has
  // nothing at 0.
  const path = paths[shown];
  // Called on each render, even while the full-screen view is closed, because a hook must not be
  // called conditionally.
  const zoomSource = useServerImage(path);

  // The position badge and the strip need at least two pictures. The badge counts from one, so
  // index 2 of five pictures reads 3/5, in Persian digits. The keys contain the index because the
  // same path may occur twice in the list.
  return (
    <View style={{ gap: space[3] }}>
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel="نمایش بزرگ تصویر"
        onPress={() => setIsZoomed(true)}
        testID="btn-product-image-zoom"
        style={[
          styles.main,
          {
            padding: space[3],
            borderColor: color.borderSubtle,
            borderRadius: component.cardRadius,
            backgroundColor: color.bgSurfaceSunken,
          },
        ]}
      >
        <ServerThumbnail path={path} size={MAIN_PICTURE} />
        {paths.length > 1 && (
          <View style={[styles.position, { bottom: space[2], start: space[2] }]}>
            <Badge label={toPersianDigits(`${shown + 1}/${paths.length}`)} />
          </View>
        )}
      </Pressable>

      {paths.length > 1 && (
        <ScrollRow>
          {paths.map((each, index) => (
            <Pressable
              key={`${index} ${each}`}
              accessibilityRole="button"
              accessibilityLabel={`تصویر ${toPersianDigits(index + 1)}`}
              {...selectedButton(index === shown)}
              onPress={() => setChosen(index)}
              testID={`btn-product-thumb-${index}`}
              style={[
                styles.thumb,
                {
                  borderColor: index === shown ? color.accentDefault : color.borderSubtle,
                  borderRadius: component.cardRadius,
                },
              ]}
            >
              <ServerThumbnail path={each} size={STRIP_PICTURE} radius="md" />
            </Pressable>
          ))}
        </ScrollRow>
      )}

      <ImageLightbox
        source={zoomSource}
        title={title}
        visible={isZoomed}
        onClose={() => setIsZoomed(false)}
        testID="product-image-zoom"
      />
    </View>
  );
}

/**
 * Each thumbnail has a border of the same width, chosen or not, so a new choice changes only the
 * colour and the strip doesn't shift.
 */
const styles = StyleSheet.create({
  main: { alignItems: 'center', borderWidth: 1 },
  position: { position: 'absolute' },
  thumb: { borderWidth: 2 },
});
