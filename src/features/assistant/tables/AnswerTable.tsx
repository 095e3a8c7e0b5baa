import { useState } from 'react';
import { View } from 'react-native';

import { isolateCode } from '@/core/format/digits';
import { AppText, SegmentedControl, useTheme } from '@/design';
import { Caption } from '@/patterns';

import type { TableBlock } from '../bubble/answerText';
import { useBeginsAsCards, useColumnFit } from './columns';
import { Grid } from './Grid';
import { type GridColumn, GridLine } from './GridLine';
import { RowCard } from './RowCard';

const MODES = [
  { value: 'grid', label: 'جدول' },
  { value: 'cards', label: 'کارت' },
] as const;

interface AnswerTableProps {
  block: TableBlock;
  testID: string;
}

/** A table that is part of an answer's text. Its cells are shown as written. */
export function AnswerTable({ block: { title, header, rows, total, notes }, testID }: AnswerTableProps) {
  const { space } = useTheme();
  const [mode, setMode] = useState<'grid' | 'cards'>(useBeginsAsCards() ? 'cards' : 'grid');
  const lines = (total ? [...rows, total] : rows).map(cells => cells.map(isolateCode));
  const isTotal = (place: number) => place === rows.length;
  const fit = useColumnFit([header, ...lines]);
  const columns = fit.widths.map((width): GridColumn => ({ width, align: 'center' }));

  return (
    <View testID={testID} style={{ gap: space[2] }}>
      <AppText variant="label">{title}</AppText>
      <SegmentedControl
        options={MODES}
        value={mode}
        onChange={setMode}
        accessibilityLabel="نمایش جدول"
        testID={`${testID}-mode`}
      />
      {mode === 'grid' ? (
        <Grid fit={fit}>
          <GridLine kind="header" cells={header} columns={columns} />
          {lines.map((cells, place) => (
            <GridLine key={place} kind={isTotal(place) ? 'total' : 'body'} cells={cells} columns={columns} />
          ))}
        </Grid>
      ) : (
        lines.map((cells, place) => (
          <RowCard
            key={place}
            title={cells[0]}
            facts={header.map((label, column) => ({ label, value: cells[column] })).slice(1)}
            isTotal={isTotal(place)}
          />
        ))
      )}
      {notes.map((note, place) => (
        <Caption key={place} text={note} tone="secondary" />
      ))}
    </View>
  );
}
