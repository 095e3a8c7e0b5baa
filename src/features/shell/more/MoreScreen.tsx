/*
 * Lists the menu entries in foldable groups, with a search field above and the sign-out below. On
 * each render the entries are filtered by access and search text, then grouped, then drawn as a
 * header and a card for each group. Folding and searching work on the same list, but a search
 * takes precedence over folding.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';

import { useSession } from '@/core/session/SessionProvider';
import { useAccess } from '@/core/session/useAccess';
import { Card, EmptyState, Screen, SearchField } from '@/design';
import { NoAnswer } from '@/patterns';

import { fa } from '../texts';
import { GroupHeader } from './GroupHeader';
import { MENU_ITEMS } from './menu';
import { MenuRow } from './MenuRow';
import { groupMenuItems, matchesMenu } from './rules';
import { useFoldedGroups } from './useFoldedGroups';

/** The menu with all pages that the user may open. */
export function MoreScreen() {
  const router = useRouter();
  const { ready, can, grants } = useAccess();
  const { signOut } = useSession();
  const { folded, toggle } = useFoldedGroups();
  const [query, setQuery] = useState('');

  // Blanks alone don't count as a search, so typing a space neither opens the groups nor hides the
  // sign-out.
  const isSearching = query.trim() !== '';
  // An entry must pass both tests. One without a menuPath skips the access test but still has to
  // match the search text.
  const matches = MENU_ITEMS.filter(
    ({ menuPath, title, group }) =>
      (!menuPath || can({ anyMenuPath: [menuPath] })) && matchesMenu(title, group, query),
  );
  // Grouping comes after filtering, so the counts in the headers cover only the entries that are
  // left.
  const groups = groupMenuItems(matches, item => item.group);

  return (
    <Screen testID="screen-more" insetTop={false}>
      <SearchField
        testID="input-more-search"
        placeholder="جستجوی منو"
        accessibilityLabel="جستجوی منو"
        value={query}
        onChangeText={setQuery}
      />
      {!ready && <NoAnswer read={grants} heights={[120]} failureText="دریافت دسترسی‌ها انجام نشد." />}
      {groups.length === 0 && <EmptyState testID="more-search-empty" title="منویی با این نام پیدا نشد." />}
      {groups.map(({ group, items }) => {
        // A search overrides the folded list without changing it. If 'sale' is folded, typing
        // opens it and disables its header; clearing the field folds it again. The header and the
        // card are returned as an array, so each needs its own key.
        const isOpen = isSearching || !folded.includes(group.id);
        return [
          <GroupHeader
            key={group.id}
            group={group}
            count={items.length}
            open={isOpen}
            disabled={isSearching}
            onPress={() => toggle(group.id)}
          />,
          isOpen && (
            <Card key={`${group.id}-items`} testID={`more-group-${group.id}`}>
              {items.map((item, index) => (
                <MenuRow
                  key={item.key}
                  item={item}
                  first={index === 0}
                  onPress={() => router.push(item.route)}
                />
              ))}
            </Card>
          ),
        ];
      })}
      {!isSearching && (
        <Card testID="more-group-sign-out">
          <MenuRow
            item={{ key: 'signOut', title: fa.more.signOut, icon: 'logout', danger: true }}
            first
            onPress={() => void signOut()}
          />
        </Card>
      )}
    </Screen>
  );
}
