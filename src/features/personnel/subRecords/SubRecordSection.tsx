/*
 * Shows all sub-records of one kind for an employee as a card, with ways to add, edit and delete.
 * The rows come from one query, and the card's single `sheet` state says which sheet is open and
 * for which row. The buttons only set that state; the sheets do the requests and clear it through
 * the shared onClose.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { Card, EmptyState } from '@/design';
import { Answer, HeaderButton, SheetSlot } from '@/patterns';

import { useSubRecordRows } from '../queries';
import type { PersonnelRecord } from '../rules';
import { rowIdOf, type SubRecordSpec } from '../schema/subRecords';
import { DeleteSubRecordSheet } from './DeleteSubRecordSheet';
import { SubRecordFormSheet } from './SubRecordFormSheet';
import { SubRecordRow } from './SubRecordRow';

/**
 * One value for both sheets, so they can't be open together. A form without a row adds one, while
 * a deletion has to name its row.
 */
type Sheet = { kind: 'form'; row?: PersonnelRecord } | { kind: 'delete'; row: PersonnelRecord };

interface SubRecordSectionProps {
  spec: SubRecordSpec;
  employeeId: string;
}

export function SubRecordSection({ spec, employeeId }: SubRecordSectionProps) {
  const { endpoint, title, singular } = spec;
  // `data` is undefined until rows have come, and the subtitle stays away until then. An empty
  // list is truthy, so it does get its count of zero.
  const read = useSubRecordRows(endpoint, employeeId);
  const [sheet, setSheet] = useState<Sheet | null>(null);
  // Common to both sheets. Closing means setting the state to null, whichever sheet is open.
  const sheetProps = { spec, employeeId, onClose: () => setSheet(null) };

  /** The newest data of a row, so that an open form follows it. If the row is gone, the form keeps the old data. */
  function latestOf(row: PersonnelRecord): PersonnelRecord {
    return read.data?.find(each => rowIdOf(spec, each) === rowIdOf(spec, row)) ?? row;
  }

  // A row without an id gets its position as key; `||` is needed for this, because rowIdOf gives
  // an empty string and not undefined. The form receives the newest version of its row through
  // latestOf, while the delete sheet keeps the row that was tapped.
  return (
    <Card
      testID={`section-${endpoint}`}
      title={title}
      subtitle={read.data && `${toPersianDigits(read.data.length)} مورد`}
      actions={
        <HeaderButton
          testID={`btn-${endpoint}-add`}
          label="افزودن"
          accessibilityLabel={`افزودن ${singular}`}
          icon="plus"
          onPress={() => setSheet({ kind: 'form' })}
        />
      }
    >
      <Answer
        read={read}
        heights={[56, 56]}
        hasOwnWords
        canRetryForbidden
        failureText={`دریافت ${title} انجام نشد.`}
      >
        {rows =>
          rows.length === 0 ? (
            <EmptyState title={`${singular} ثبت نشده`} />
          ) : (
            rows.map((row, place) => (
              <SubRecordRow
                key={rowIdOf(spec, row) || place}
                testID={`${endpoint}-row-${place}`}
                spec={spec}
                row={row}
                onEdit={() => setSheet({ kind: 'form', row })}
                onDelete={() => setSheet({ kind: 'delete', row })}
              />
            ))
          )
        }
      </Answer>
      <SheetSlot sheet={sheet}>
        {({ kind, row }, visible) =>
          kind === 'delete' ? (
            <DeleteSubRecordSheet {...sheetProps} visible={visible} row={row} />
          ) : (
            <SubRecordFormSheet {...sheetProps} visible={visible} row={row && latestOf(row)} />
          )
        }
      </SheetSlot>
    </Card>
  );
}
