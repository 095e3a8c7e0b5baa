import { fa } from '../texts';

/** The screens of the tab group, by route; the browser shows the titles, the frame doesn't. */
export const TAB_TITLES: Readonly<Record<string, string>> = {
  index: fa.tabs.home,
  more: fa.tabs.more,
  'leave-mission': 'مرخصی و مأموریت',
};
