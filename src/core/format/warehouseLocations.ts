import { rightToLeft } from './digits';
import { formatCode } from './money';

/** One place in a warehouse where an item is stored. An unknown part is empty. */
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

/** Runs from right to left, like all Persian text, since a location isn't a code. */
export function warehouseLocationText({ row, column, shelf }: WarehouseLocation): string {
  return [row, column, shelf].map(part => rightToLeft(formatCode(part))).join(' / ');
}

export function warehouseLocationLabel({ row, column, shelf }: WarehouseLocation): string {
  return `ردیف ${formatCode(row)}، ستون ${formatCode(column)}، قفسه ${formatCode(shelf)}`;
}
