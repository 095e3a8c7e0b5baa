import { rightToLeft } from './digits';
import { formatCode } from './money';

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

/** From the right, as everything that is read in Persian: a location is no code. */
export function warehouseLocationText({ row, column, shelf }: WarehouseLocation): string {
  return [row, column, shelf].map(part => rightToLeft(formatCode(part))).join(' / ');
}

export function warehouseLocationLabel({ row, column, shelf }: WarehouseLocation): string {
  return `ردیف ${formatCode(row)}، ستون ${formatCode(column)}، قفسه ${formatCode(shelf)}`;
}
