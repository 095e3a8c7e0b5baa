/*
 * Lists the pending discrepancies, with a filter by kind and a text search that both work on the
 * loaded list, without a new request. A press on a card opens its detail. The button for more puts
 * the master in `actionsOf`, which opens the action sheet, and a decision chosen there is put in
 * `decision`, which opens the confirmation.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { ChipGroup, EmptyState, SearchField } from '@/design';
import { backToMore, CountLine, RowList, SheetSlot, shownOf, useMoves } from '@/patterns';

import { WarehouseScreen } from '../../../kit';
import { SHORT_LIST } from '../../texts';
import type { DiscrepancyDecision } from '../decisions';
import { DecisionSheet } from '../DecisionSheet';
import { usePendingDiscrepancies } from '../queries';
import { type DiscrepancyMaster, kindsOf, matchesText } from '../rules';
import { DiscrepancyActionSheet } from './DiscrepancyActionSheet';
import { DiscrepancyCard } from './DiscrepancyCard';

/**
 * Means no filter by kind. It shares the chip values with the kind descriptions, so it must differ
 * from all of them.
 */
const ALL_KINDS = '__all__';

export function DiscrepancyListScreen() {
  const [search, setSearch] = useState('');
  const [chosenKind, setChosenKind] = useState(ALL_KINDS);
  // Kept apart from `decision`, so closing the action sheet does not clear the decision that was
  // just chosen in it.
  const [actionsOf, setActionsOf] = useState<DiscrepancyMaster | null>(null);
  const [decision, setDecision] = useState<DiscrepancyDecision | null>(null);
  const pending = usePendingDiscrepancies();
  const { push } = useMoves();

  const loaded = pending.data ?? [];
  const kinds = kindsOf(loaded);
  // The chosen kind can disappear from the list, for example when its last discrepancy was
  // decided. Then all kinds are shown, instead of an empty list with no chip selected. chosenKind
  // itself is kept, so the filter returns if the kind does.
  const kind = kinds.includes(chosenKind) ? chosenKind : ALL_KINDS;
  // Counts the loaded list and not the filtered one; otherwise the field would vanish as soon as a
  // search left few rows.
  const hasSearch = loaded.length > SHORT_LIST;
  // The search text counts only while its field is visible. If the list shrinks to SHORT_LIST or
  // less, a text typed earlier would otherwise go on hiding rows, with no field to clear it.
  const shown = loaded.filter(
    ({ discrepancyKindDesc, discrepancyStatusDesc }) =>
      (kind === ALL_KINDS || kind === discrepancyKindDesc) &&
      (!hasSearch || matchesText([discrepancyKindDesc, discrepancyStatusDesc], search)),
  );

  const open = ({ discrepancyId }: DiscrepancyMaster) =>
    push({ pathname: '/warehouse/discrepancy/[id]', params: { id: discrepancyId } });

  // Chips need at least two kinds to be of use. The line with the count appears only if a filter
  // hides something, such as 3 shown of 12 loaded. The empty text tells a filter without matches
  // from a list with nothing pending.
  return (
    <WarehouseScreen
      title="اصلاح مغایرت‌ها"
      subtitle={loaded.length > 0 ? `${toPersianDigits(loaded.length)} مغایرت در انتظار بررسی` : null}
      onBack={backToMore}
      testID="screen-discrepancies"
      headerTestID="discrepancies-header"
    >
      {hasSearch && (
        <SearchField
          value={search}
          onChangeText={setSearch}
          placeholder="نوع یا وضعیت مغایرت"
          accessibilityLabel="جستجوی مغایرت"
          testID="input-discrepancies-search"
        />
      )}
      {kinds.length > 1 && (
        <ChipGroup
          options={[{ value: ALL_KINDS, label: 'همه' }, ...kinds.map(text => ({ value: text, label: text }))]}
          value={kind}
          onChange={setChosenKind}
          accessibilityLabel="نوع مغایرت"
          testID="discrepancies-kind"
        />
      )}
      {shown.length < loaded.length && (
        <CountLine text={shownOf(shown.length, loaded.length, 'مغایرت')} testID="discrepancies-count" />
      )}
      <RowList
        read={pending}
        rows={shown}
        keyOf={row => row.discrepancyId}
        renderRow={row => (
          <DiscrepancyCard row={row} onPress={() => open(row)} onMore={() => setActionsOf(row)} />
        )}
        empty={
          <EmptyState
            title={
              loaded.length > 0 ? 'هیچ مغایرتی با این فیلترها یافت نشد.' : 'مغایرتی در انتظار بررسی نیست.'
            }
            testID="discrepancies-empty"
          />
        }
        heights={[120, 120, 120]}
        failureText="دریافت فهرست مغایرت‌ها با خطا مواجه شد."
        canRetryForbidden
        errorTestID="discrepancies-error"
        testID="discrepancies-list"
      />
      <SheetSlot sheet={actionsOf}>
        {(master, visible) => (
          <DiscrepancyActionSheet
            visible={visible}
            master={master}
            onOpen={() => open(master)}
            onDecide={setDecision}
            onClose={() => setActionsOf(null)}
          />
        )}
      </SheetSlot>
      <SheetSlot sheet={decision}>
        {(asked, visible) => (
          <DecisionSheet visible={visible} decision={asked} onClose={() => setDecision(null)} />
        )}
      </SheetSlot>
    </WarehouseScreen>
  );
}
