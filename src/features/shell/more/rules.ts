import { MENU_GROUPS, type MenuGroup } from './menu';

export interface GroupedItems<T> {
  group: MenuGroup;
  items: T[];
}

/** The items by group, in the order of the groups. Groups without items are left out. */
export function groupMenuItems<T>(items: readonly T[], groupOf: (item: T) => string): GroupedItems<T>[] {
  return MENU_GROUPS.map(group => ({
    group,
    items: items.filter(item => groupOf(item) === group.id),
  })).filter(({ items: held }) => held.length > 0);
}

/** Whether the entry's own title or the title of its group contains the query. */
export function matchesMenu(title: string, groupId: string, query: string): boolean {
  const wanted = fold(query);
  const groupTitle = MENU_GROUPS.find(group => group.id === groupId)?.title ?? '';
  return wanted === '' || fold(title).includes(wanted) || fold(groupTitle).includes(wanted);
}

function fold(text: string): string {
  return text
    .replace(/ي/g, 'ی')
    .replace(/ك/g, 'ک')
    .replace(/\u200c/g, ' ')
    .trim()
    .toLowerCase();
}

/** The stored ids of folded groups; null if the text isn't a list. */
export function parseFoldedGroups(text: string | null): string[] | null {
  try {
    const stored: unknown = JSON.parse(text ?? '');
    return Array.isArray(stored) ? stored.filter(id => typeof id === 'string') : null;
  } catch {
    return null;
  }
}
