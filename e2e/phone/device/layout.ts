import type { View } from './Display';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const LINE_HEIGHT = 24;

/**
 * Gives each view a rough place in its parent: below the one before it, or in an equal part of a row. That is enough
 * for lists to render their first rows, and for charts to have a size.
 */
export function placeViews(views: View[], screen: Box): Map<View, Box> {
  const boxes = new Map<View, Box>();
  views.forEach(view => place(view, screen, boxes));
  return boxes;
}

function place(view: View, room: Box, boxes: Map<View, Box>): Box {
  const { props, children } = view;
  const width = numberOr(room.width, props.width);
  const inner = { x: 0, y: 0, width, height: numberOr(room.height, props.height) };
  const isRow = /^row/.test(String(props.flexDirection));

  let contents = view.name.includes('Text') ? LINE_HEIGHT : 0;
  children.forEach((child, index) => {
    const share = width / children.length;
    if (child.props.position === 'absolute') {
      place(child, inner, boxes);
    } else if (isRow) {
      const { height } = place(child, { ...inner, x: index * share, width: share }, boxes);
      contents = Math.max(contents, height);
    } else {
      contents += place(child, { ...inner, y: contents }, boxes).height;
    }
  });

  const fillsRoom =
    view.name === 'RCTScrollView' ||
    props.position === 'absolute' ||
    numberOr(0, props.flex ?? props.flexGrow) > 0;
  const height = fillsRoom ? room.height : Math.max(contents, numberOr(0, props.minHeight));
  const box = { ...room, width, height: numberOr(height, props.height) };
  boxes.set(view, box);
  return box;
}

function numberOr(otherwise: number, value: unknown): number {
  return typeof value === 'number' ? value : otherwise;
}
