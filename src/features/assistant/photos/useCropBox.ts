import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import {
  type Box,
  type Corner,
  defaultBox,
  dragCorner,
  fitImage,
  type FittedImage,
  type Size,
  toImagePixels,
} from '@/design/pictures';

import type { ReceiptBox, ReceiptPhoto } from './service';

const MIN_SIDE_PIXELS = 50;
const DEFAULT_INSET = 0.1;

function onScreen({ bounds, scale }: FittedImage, { x, y, w, h }: ReceiptBox): Box {
  return { x: bounds.x + x * scale, y: bounds.y + y * scale, w: w * scale, h: h * scale };
}

/**
 * The frame on a photo: the service's suggestion until the user drags a corner. It is stored in the photo's own pixels,
 * so it stays on the receipt when the layout changes, and a rotated photo gets a new frame.
 */
export function useCropBox(photo: ReceiptPhoto) {
  const [area, setArea] = useState<Size | null>(null);
  const [dragged, setDragged] = useState<{ uri: string; box: ReceiptBox } | null>(null);
  const fitted = area && fitImage(photo, area);
  const chosen = dragged?.uri === photo.uri ? dragged.box : photo.suggestion;
  const box = fitted && (chosen ? onScreen(fitted, chosen) : defaultBox(fitted, DEFAULT_INSET));

  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    setArea(layout.width > 0 && layout.height > 0 ? layout : null);
  }

  function onDrag(corner: Corner, start: Box, dx: number, dy: number) {
    if (!fitted) return;
    setDragged({
      uri: photo.uri,
      box: toImagePixels(fitted, dragCorner(fitted, corner, start, dx, dy, MIN_SIDE_PIXELS)),
    });
  }

  return { area: { fitted, box, onLayout, onDrag }, photoBox: fitted && box && toImagePixels(fitted, box) };
}
