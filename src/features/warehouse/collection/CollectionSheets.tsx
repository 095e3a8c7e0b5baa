/*
 * Picks the sheet for the current collection action by passing the table of sheets to
 * RowSheetSlot; a null action means that none is open.
 */
import type { OpenRowSheet } from '../requisitions/widgets/rowSheet';
import { RowSheetSlot } from '../requisitions/widgets/RowSheetSlot';
import { AcceptCollectionSheet } from './AcceptCollectionSheet';
import { ReturnCollectionSheet } from './ReturnCollectionSheet';

/**
 * The keys are also the allowed kinds of CollectionAction, so adding a sheet here extends the
 * type.
 */
const SHEETS = { accept: AcceptCollectionSheet, return: ReturnCollectionSheet };

export type CollectionAction = OpenRowSheet<keyof typeof SHEETS>;

interface CollectionSheetsProps {
  action: CollectionAction | null;
  onClose: () => void;
  onDone?: () => void;
}

export function CollectionSheets({ action, ...handlers }: CollectionSheetsProps) {
  return <RowSheetSlot {...handlers} sheets={SHEETS} open={action} />;
}
