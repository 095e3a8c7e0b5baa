import { useState } from 'react';

import { AppText, ChipGroup, SegmentedControl } from '@/design';
import { Caption } from '@/patterns';

import { AnswerChart } from '../charts/AnswerChart';
import { CHART_LABELS, chartDataOf, type ChartMode, chartModesOf } from '../charts/chartData';
import { AnswerCard } from '../parts/AnswerCard';
import type { TablePayload } from '../payloads';
import { CardList } from './CardList';
import { sortRows, type SortState } from './cells';
import { useBeginsAsCards } from './columns';
import { SortableGrid } from './SortableGrid';

const VIEWS = [
  { value: 'table', label: 'جدول' },
  { value: 'cards', label: 'کارت' },
  { value: 'chart', label: 'نمودار' },
] as const;

type TableView = (typeof VIEWS)[number]['value'];

interface StructuredTableProps {
  table: TablePayload;
  testID: string;
}

/** A table that came with an answer. The user can sort it, and show it as cards or, if it has one, as a chart. */
export function StructuredTable({ table, testID }: StructuredTableProps) {
  const { title, rows, chart, total, truncated, note } = table;
  const firstView = useBeginsAsCards() ? 'cards' : 'table';
  const [view, setView] = useState<TableView>(chart && table.default_view === 'chart' ? 'chart' : firstView);
  const [sort, setSort] = useState<SortState | null>(null);
  const [highlighted, setHighlighted] = useState<number | null>(null);
  const [chosenMode, setChosenMode] = useState<ChartMode | null>(null);

  const data = chart && chartDataOf(rows, chart);
  const modes = chart && data ? chartModesOf(chart, data) : [];
  const mode = modes.find(each => each === chosenMode) ?? modes.at(0);

  return (
    <AnswerCard testID={testID}>
      {!!title && <AppText variant="label">{title}</AppText>}
      {(rows.length > 0 || !!chart) && (
        <SegmentedControl
          options={VIEWS.filter(({ value }) => chart || value !== 'chart')}
          value={view}
          onChange={setView}
          accessibilityLabel="نمایش جدول"
          testID={`${testID}-view`}
        />
      )}
      {view === 'chart' && data && mode ? (
        <>
          {modes.length > 1 && (
            <ChipGroup
              options={modes.map(value => ({ value, label: CHART_LABELS[value] }))}
              value={mode}
              onChange={setChosenMode}
              accessibilityLabel="نوع نمودار"
              testID={`${testID}-chart-type`}
            />
          )}
          <AnswerChart type={mode} data={data} testID={`${testID}-chart`} />
        </>
      ) : view === 'cards' ? (
        <CardList table={table} rows={sortRows(rows, sort)} testID={testID} />
      ) : (
        <SortableGrid
          table={table}
          sort={sort}
          onSort={setSort}
          highlighted={highlighted}
          onHighlight={setHighlighted}
          testID={testID}
        />
      )}
      <Caption
        text={truncated && (total ? 'جمع ردیف‌های نمایش‌داده' : 'بخشی از نتایج نمایش داده شده است.')}
      />
      <Caption text={note} />
    </AnswerCard>
  );
}
