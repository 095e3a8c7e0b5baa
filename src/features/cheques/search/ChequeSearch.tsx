import { useState } from 'react';

import { EmptyState, FilterButton, InlineMessage, SearchField, SegmentedControl } from '@/design';
import { CountLine, FilterSlot, RowList, useSearch } from '@/patterns';

import { useChequeList, useChequeStates } from '../queries';
import { buildChequeListBody, type ChequeDirection, type ChequeRow } from '../rules';
import { ChequeCard } from './ChequeCard';
import { ChequeFilterSheet } from './ChequeFilterSheet';
import { ChequeSheets, type OpenCheque } from './ChequeSheets';

const DIRECTIONS: readonly { value: ChequeDirection; label: string }[] = [
  { value: 'incoming', label: 'چک‌های دریافتی' },
  { value: 'outgoing', label: 'چک‌های صادره' },
];

export function ChequeSearch({ detailId }: { detailId: string | null }) {
  const [direction, setDirection] = useState<ChequeDirection>('incoming');
  const [stateIds, setStateIds] = useState<string[]>([]);
  const [isFiltering, setIsFiltering] = useState(false);
  const [open, setOpen] = useState<OpenCheque | null>(null);
  const search = useSearch({ waitsWhenCleared: true, inLatinDigits: true });

  const states = useChequeStates();
  const cheques = useChequeList(
    buildChequeListBody(direction, stateIds, states.data ?? [], detailId, search.applied),
  );
  const rows = cheques.data?.rows ?? [];
  const listed = cheques.data?.direction ?? direction;
  const showDetail = (cheque: ChequeRow) => setOpen({ cheque, direction: listed, choice: 'detail' });
  const isNarrowed = stateIds.length > 0 || search.text.trim() !== '';
  const close = () => setIsFiltering(false);

  function clear() {
    setStateIds([]);
    search.change('');
  }

  return (
    <>
      <SegmentedControl
        testID="cheque-tabs"
        accessibilityLabel="نوع چک"
        options={DIRECTIONS}
        value={direction}
        onChange={next => {
          setDirection(next);
          search.change('');
        }}
      />
      {!!detailId && (
        <InlineMessage testID="cheques-party-note" text="فقط چک‌های این طرف حساب نمایش داده می‌شود." />
      )}
      <SearchField
        testID="input-cheque-search"
        placeholder="شماره، صیادی، طرف حساب یا بانک"
        accessibilityLabel="جستجوی چک"
        value={search.text}
        onChangeText={search.change}
        busy={cheques.isLoading || cheques.isPlaceholderData}
      />
      <CountLine
        testID="cheque-count"
        clearTestID="btn-cheque-clear-filters"
        text={cheques.data && `${rows.length} چک`}
        onClear={isNarrowed ? clear : undefined}
      >
        <FilterButton
          testID="btn-cheque-filter"
          count={stateIds.length}
          onPress={() => setIsFiltering(true)}
        />
      </CountLine>
      <RowList
        key={listed}
        testID={`cheques-list-${listed}`}
        read={cheques}
        rows={rows}
        keyOf={({ chequeId }) => chequeId}
        renderRow={row => <ChequeCard row={row} onPress={showDetail} testID={`cheque-${row.chequeId}`} />}
        heights={[150, 150, 150]}
        failureText="دریافت فهرست چک‌ها انجام نشد."
        errorTestID="cheques-error"
        empty={
          <EmptyState
            testID="cheques-empty"
            icon="checkbook"
            title={stateIds.length > 0 ? 'چکی با این فیلترها پیدا نشد.' : 'چکی برای نمایش وجود ندارد.'}
          />
        }
      />
      <FilterSlot isOpen={isFiltering} value={stateIds} onApply={setStateIds} onClose={close}>
        {sheet => <ChequeFilterSheet {...sheet} states={states} />}
      </FilterSlot>
      <ChequeSheets rows={rows} open={open} onChange={setOpen} />
    </>
  );
}
