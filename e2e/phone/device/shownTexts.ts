import type { View } from './Display';

/** Icons are characters of their own font. */
const ICON = /^[\p{Co}\s]*$/u;
const ICON_FONT = 'material-community';

/** The innermost screen on top, without the headers and bars around it. */
export function topScreen(views: View[]): View | undefined {
  for (const view of views.toReversed().filter(isShown)) {
    const screen = topScreen(view.children) ?? (view.name === 'RNSScreen' ? view : undefined);
    if (screen) return screen;
  }
}

/** The views that the user can touch: those of the uppermost sheet, or else those of the screen on top. */
export function viewsInReach(views: View[]): View[] {
  const sheet = uppermostSheet(views);
  return sheet ? shownViews(sheet) : views.flatMap(shownViews);
}

export function uppermostSheet(views: View[]): View | undefined {
  return views.flatMap(shownViews).findLast(({ name }) => name === 'RCTModalHostView');
}

function shownViews(view: View): View[] {
  if (!isShown(view)) return [];
  const children = view.name === 'RNSScreenStack' ? view.children.slice(-1) : view.children;
  return [view, ...children.flatMap(shownViews)];
}

/** The visible texts of a view, one for each paragraph, field and chart label. */
export function shownTexts(view: View): string[] {
  if (!isShown(view)) return [];
  const { text, placeholder, content } = view.props;
  const own = /^RCT(Selectable)?Text$/.test(view.name) ? letters(view) : text || placeholder || content;
  const texts = own === undefined ? view.children.flatMap(shownTexts) : [String(own)];
  return texts.filter(each => !ICON.test(each));
}

/** An icon that the font lacks is rendered as a question mark. */
export function hasUnknownIcon(view: View): boolean {
  return view.props.fontFamily === ICON_FONT ? letters(view) === '?' : view.children.some(hasUnknownIcon);
}

function letters({ props, children }: View): string {
  return String(props.text ?? children.map(letters).join(''));
}

function isShown({ props }: View): boolean {
  return props.display !== 'none' && props.activityState !== 0;
}
