import { formatCode } from '@/core/format/money';

/** One slot in which an item is stored. A part that isn't known is empty. */
interface WarehouseLocation {
  row: string;
  column: string;
  shelf: string;
}

/** Reads an `omsbiLocation` text: "3-1-2|5-2-1". */
export function parseWarehouseLocations(text: string | null | undefined): WarehouseLocation[] {
  return (text ?? '')
    .split('|')
    .map(slot => slot.trim())
    .filter(Boolean)
    .map(slot => {
      const [row, column = '', shelf = ''] = slot.split('-');
      return { row, column, shelf };
    });
}

export function warehouseLocationLabel({ row, column, shelf }: WarehouseLocation): string {
  return `ردیف ${formatCode(row)}، ستون ${formatCode(column)}، قفسه ${formatCode(shelf)}`;
}
