/*
 * Shows an item's thumbnail and, on a tap, the same picture in a lightbox. Whether the lightbox is
 * open is the only state kept here.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';

import { useServerImage } from '@/core/server/serverImages';
import { ImageLightbox } from '@/design';
import { ServerThumbnail } from '@/patterns';

interface ProductCoverProps {
  path: string | null | undefined;
  /** What the picture shows, for screen readers. */
  title: string;
}

/** The picture of an item. A tap shows it on the whole screen. */
export function ProductCover({ path, title }: ProductCoverProps) {
  // Both hooks have to run before the return for a missing path, since React needs the same hooks
  // in each render.
  const source = useServerImage(path);
  const [isZoomed, setIsZoomed] = useState(false);
  const thumbnail = <ServerThumbnail path={path} size={88} radius="md" />;
  // Without a picture there is nothing to enlarge, so the bare thumbnail is returned, without a
  // button around it.
  if (!path) return thumbnail;

  return (
    <>
      <Pressable
        testID="btn-product-cover"
        accessibilityRole="button"
        accessibilityLabel="بزرگ‌نمایی تصویر کالا"
        onPress={() => setIsZoomed(true)}
      >
        {thumbnail}
      </Pressable>
      <ImageLightbox
        testID="product-cover-zoom"
        source={source}
        title={title}
        visible={isZoomed}
        onClose={() => setIsZoomed(false)}
      />
    </>
  );
}
