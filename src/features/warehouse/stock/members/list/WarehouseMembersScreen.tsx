/*
 * Shows the members of the warehouse given in the route and runs the sheets that add, change and
 * remove them. One state value says which sheet is open and for which member: a card opens the
 * actions, and the action chosen there swaps in the role or removal sheet for the same member. The
 * members come from one query and feed the rows, the counts and the adding sheet. The warehouse's
 * name comes from a separate query and can be missing.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { AppButton, AppText, Card, EmptyState, SearchField } from '@/design';
import { RowList, SheetSlot, useMoves, useRouteParams } from '@/patterns';

import { WarehouseScreen } from '../../../kit';
import { warehouseNameOf } from '../../../warehouses';
import { SHORT_LIST } from '../../texts';
import { useAccessWarehouses, useWarehouseMembers } from '../queries';
import { matchesName, nameOf, roleCountText, sortMembers, type WarehouseMember } from '../rules';
import { AddMembersSheet } from './AddMembersSheet';
import { MemberActionSheet } from './MemberActionSheet';
import { MemberCard } from './MemberCard';
import { RemoveMemberSheet } from './RemoveMemberSheet';
import { RoleSheet } from './RoleSheet';

/**
 * A single union instead of a flag for each sheet: only one can be open at a time, and the sheets
 * about a member can't be opened without one.
 */
type MemberSheet = { name: 'add' } | { name: 'actions' | 'role' | 'remove'; member: WarehouseMember };

export function WarehouseMembersScreen() {
  const { id: warehouseId } = useRouteParams('id');
  const [search, setSearch] = useState('');
  const [sheet, setSheet] = useState<MemberSheet | null>(null);
  // The route gives only the id, so the name is looked up in the warehouse list. It can be empty,
  // for which the title and the card have their own fallbacks.
  const warehouseName = warehouseNameOf(useAccessWarehouses().data, warehouseId);
  const read = useWarehouseMembers(warehouseId);
  const { goBack } = useMoves();

  // Empty until the members are read. The count text tests `read.data` instead, or it would claim
  // zero members while loading.
  const members = sortMembers(read.data ?? []);
  // Counts all members and not the rows found, or the field would vanish while the user types.
  // When removals bring the number down to SHORT_LIST the field goes away, and the row filter then
  // ignores the search text, which would otherwise hide members with no way to clear it.
  const hasSearch = members.length > SHORT_LIST;
  const close = () => setSheet(null);

  return (
    <WarehouseScreen
      title={`اعضای ${warehouseName || 'انبار'}`}
      onBack={() => goBack('/warehouse/accessibility')}
      testID="screen-warehouse-members"
      headerTestID="members-header"
    >
      <RowList
        read={read}
        rows={members.filter(member => !hasSearch || matchesName(nameOf(member), search))}
        keyOf={member => member.warehouseOwnerUserId}
        renderRow={member => (
          <MemberCard member={member} onMore={() => setSheet({ name: 'actions', member })} />
        )}
        header={
          <>
            <Card title={warehouseName || MISSING}>
              <AppText variant="caption" tone="muted" testID="members-count">
                {read.data ? `${toPersianDigits(members.length)} عضو، ${roleCountText(members)}` : ' '}
              </AppText>
            </Card>
            <AppButton
              title="افزودن عضو"
              disabled={!warehouseId}
              onPress={() => setSheet({ name: 'add' })}
              testID="btn-members-add"
            />
            {hasSearch && (
              <SearchField
                value={search}
                onChangeText={setSearch}
                placeholder="نام عضو"
                accessibilityLabel="جستجوی عضو"
                testID="input-members-search"
              />
            )}
          </>
        }
        empty={
          <EmptyState
            title={members.length > 0 ? 'عضوی با این جست‌وجو پیدا نشد.' : 'این انبار هنوز عضوی ندارد.'}
            testID="members-empty"
          />
        }
        heights={[72, 72, 72]}
        failureText="دریافت اعضای انبار با خطا مواجه شد."
        canRetryForbidden
        hasOwnWords
        errorTestID="members-error"
        testID="members-list"
      />
      <SheetSlot sheet={sheet}>
        {(open, visible) => {
          // The sheets are drawn from `open`, which SheetSlot passes in, and not from `sheet`,
          // which is null as soon as `close` has run. `visible` tells them separately whether to
          // show.
          const shared = { visible, onClose: close };
          switch (open.name) {
            // Gets the full list and not the rows left by the search, because users who are
            // already members have to be known even when the search hides them.
            case 'add':
              return (
                <AddMembersSheet
                  {...shared}
                  warehouseId={warehouseId}
                  warehouseName={warehouseName}
                  members={members}
                />
              );
            // Spreading `open` keeps the member and replaces only the name, so the next sheet acts
            // on the member whose card was pressed.
            case 'actions':
              return (
                <MemberActionSheet
                  {...shared}
                  member={open.member}
                  onChoose={name => setSheet({ ...open, name })}
                />
              );
            case 'role':
              return <RoleSheet {...shared} member={open.member} warehouseName={warehouseName} />;
            case 'remove':
              return <RemoveMemberSheet {...shared} member={open.member} />;
          }
        }}
      </SheetSlot>
    </WarehouseScreen>
  );
}
