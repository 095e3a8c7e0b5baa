/*
 * Shows a picture in a full-screen window and lets the user choose the part to keep. The picture
 * and the measured area give the fit, and the fit gives the box: the dragged one if it still
 * applies, otherwise the default. Only the area and the last dragged box are state; the rest is
 * derived at every render, so it can't get out of step. Closing, rotating and uploading are up to
 * the caller.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  type Box,
  type Corner,
  defaultBox,
  dragCorner,
  fitImage,
  liesOnImage,
  type Size,
  toImagePixels,
} from '../../pictures/cropBox';
import type { CropRect, PickedImage } from '../../pictures/picture';
import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { AppButton } from '../buttons/AppButton';
import { InlineMessage } from '../feedback/InlineMessage';
import { ModalWindow } from '../frame/ModalWindow';
import { CropArea } from './CropArea';
import { CropperButton } from './CropperButton';

interface ImageCropperProps {
  /** Null hides the cropper; it never closes by itself. */
  image: PickedImage | null;
  title: string;
  /** The caller is rotating or uploading the picture. */
  busy?: boolean;
  /** Why rotating or uploading the picture failed. */
  failure?: string;
  onCancel: () => void;
  /** Null means the whole picture. */
  onConfirm: (crop: CropRect | null) => void;
  /** If given, there is a button to rotate the picture. The caller then passes the rotated one as `image`. */
  onRotate?: () => void;
  testID?: string;
}

export function ImageCropper({
  image,
  title,
  busy = false,
  failure,
  onCancel,
  onConfirm,
  onRotate,
  testID = 'image-cropper',
}: ImageCropperProps) {
  const { space } = useTheme();
  const insets = useSafeAreaInsets();
  // Null until the layout has a usable size. Without it there is no fit, no box and nothing to
  // confirm.
  const [area, setArea] = useState<Size | null>(null);
  // Kept together with the `uri` of its picture, so that a box from an earlier picture is ignored
  // without having to be reset.
  const [dragged, setDragged] = useState<{ uri: string; box: Box } | null>(null);

  const fitted = image && area && fitImage(image, area);
  const ownBox = dragged && image && dragged.uri === image.uri && dragged.box;
  // After a change of the area's size, the dragged box may no longer lie on the fitted picture.
  // The default box then takes its place, so a fitted picture always has a box.
  const box = fitted && (ownBox && liesOnImage(fitted, ownBox) ? ownBox : defaultBox(fitted));

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const { width, height } = layout;
    const hasRoom = width > 0 && height > 0;
    // An area without width or height counts as not measured. For an unchanged size the same
    // object is returned, so React sees no new state.
    setArea(before => {
      if (!hasRoom) return null;
      return before?.width === width && before.height === height ? before : { width, height };
    });
  }

  // `start` is the box from the beginning of the drag, so each call replaces the previous result
  // instead of building on it.
  function drag(corner: Corner, start: Box, dx: number, dy: number) {
    if (image && fitted) setDragged({ uri: image.uri, box: dragCorner(fitted, corner, start, dx, dy) });
  }

  // The confirm button stays disabled while there is no box. Otherwise its handler would pass
  // null, which the caller takes for the whole picture.
  return (
    <ModalWindow
      aria-label="برش تصویر"
      visible={image !== null}
      animationType="slide"
      onRequestClose={onCancel}
    >
      <View testID={testID} style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <View style={{ padding: space[4], paddingBottom: 0, gap: space[1] }}>
          <AppText variant="heading5" accessibilityRole="header" style={styles.title}>
            {title}
          </AppText>
          <AppText variant="caption" style={styles.hint}>
            گوشه‌های کادر را بکشید تا فقط بخش لازم تصویر پیوست شود.
          </AppText>
          {!!failure && <InlineMessage tone="danger" text={failure} testID={`${testID}-error`} />}
        </View>
        {image && (
          <CropArea
            uri={image.uri}
            fitted={fitted}
            box={box}
            onLayout={measure}
            onDrag={drag}
            testID={testID}
          />
        )}
        <View style={[styles.tools, { gap: space[2], paddingHorizontal: space[4] }]}>
          {onRotate && (
            <CropperButton
              label="چرخش ۹۰ درجه"
              glyph="rotate-right"
              disabled={busy}
              onPress={onRotate}
              testID={`${testID}-rotate`}
            />
          )}
          <CropperButton
            label="انصراف"
            glyph="close"
            disabled={busy}
            onPress={onCancel}
            testID={`${testID}-cancel`}
          />
        </View>
        <View style={[styles.answers, { gap: space[2], padding: space[4] }]}>
          <View style={styles.answer}>
            <AppButton
              title="کل تصویر"
              variant="secondary"
              disabled={busy}
              onPress={() => onConfirm(null)}
              testID={`${testID}-whole`}
            />
          </View>
          <View style={styles.answer}>
            <AppButton
              title="برش و پیوست"
              loading={busy}
              disabled={busy || !box}
              onPress={() => onConfirm(fitted && box && toImagePixels(fitted, box))}
              testID={`${testID}-confirm`}
            />
          </View>
        </View>
      </View>
    </ModalWindow>
  );
}

/**
 * The crop area gets the height that the texts and buttons leave. A failure message can therefore
 * make it smaller, which leads to a new measurement and a new fit.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  title: { color: '#fff' },
  hint: { color: '#ddd' },
  tools: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  answers: { flexDirection: 'row' },
  answer: { flex: 1 },
});
