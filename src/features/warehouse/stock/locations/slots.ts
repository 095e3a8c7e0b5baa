/*
 * Converts an item's location between its stored text and the slots that a form edits, and checks
 * the edited slots before a save. Reading splits at '|' and then at '-'; writing trims the parts,
 * drops empty slots and joins the rest with the same two characters. Since these characters are
 * the separators, a part may not contain them.
 */
import { toLatinDigits } from '@/core/format/digits';

/** An item's location is a text of slots, such as "C-7-|D-2-5". Each slot has a row, a column and a shelf. */
export const SLOT_PARTS = ['row', 'column', 'cell'] as const;

type SlotPart = (typeof SLOT_PARTS)[number];

export const SLOT_PART_LABELS: Record<SlotPart, string> = { row: 'ردیف', column: 'ستون', cell: 'قفسه' };

export interface LocationSlot extends Record<SlotPart, string> {
  /** Identifies the slot in the form; never sent. */
  key: string;
}

export const LOCATION_INVALID = 'نویسه‌های «-» و «|» در آدرس مجاز نیست.';
export const LOCATION_REQUIRED = 'دست‌کم یکی از ردیف، ستون یا قفسه را وارد کنید.';
export const LOCATION_UNCHANGED = 'آدرس تغییری نکرده است.';

/**
 * Only grows, so no two slots made while the module is loaded share a key, even if they come from
 * the same text.
 */
let slotsMade = 0;

function slotOf(text: string): LocationSlot {
  // 'C-7-' gives row 'C', column '7' and an empty cell. The defaults cover a text with fewer
  // separators, such as 'C'; the row needs none, because split returns at least one part here.
  const [row, column = '', cell = ''] = text.split('-');
  slotsMade += 1;
  return { key: `slot-${slotsMade}`, row, column, cell };
}

export function emptySlot(): LocationSlot {
  return slotOf('');
}

/** An empty text gives one empty slot, so that the form has fields to fill in. */
export function parseLocation(text: string): LocationSlot[] {
  return text.split('|').map(slotOf);
}

export function isFilledSlot(slot: LocationSlot): boolean {
  return SLOT_PARTS.some(part => slot[part].trim() !== '');
}

export function filledSlots(text: string): LocationSlot[] {
  return parseLocation(text).filter(isFilledSlot);
}

export function canAddSlot(slots: LocationSlot[]): boolean {
  return slots.every(isFilledSlot);
}

function formatLocation(slots: LocationSlot[]): string {
  // Empty parts keep their '-', so that the others stay in position: row 'C' and column '7' give
  // 'C-7-'. Slots without any filled part disappear, so an untouched form gives ''.
  return slots
    .filter(isFilledSlot)
    .map(slot => SLOT_PARTS.map(part => slot[part].trim()).join('-'))
    .join('|');
}

export function withoutSlot(slots: LocationSlot[], key: string): LocationSlot[] {
  const rest = slots.filter(slot => slot.key !== key);
  // Removing the only slot leaves a new empty one, so that the form still has fields.
  return rest.length > 0 ? rest : [emptySlot()];
}

export function partError(value: string): string | undefined {
  return /[-|]/.test(value) ? 'نویسه‌های «-» و «|» مجاز نیست' : undefined;
}

export function slotError(slot: LocationSlot): string | undefined {
  return SLOT_PARTS.map(part => partError(slot[part])).find(Boolean);
}

export function checkSave(
  slots: LocationSlot[],
  previousLocation: string,
): { location: string } | { error: string } {
  // Must come before formatting: a row 'A-1' would be written as 'A-1--' and read back as row 'A',
  // column '1'.
  if (slots.some(slotError)) return { error: LOCATION_INVALID };
  const location = toLatinDigits(formatLocation(slots));
  if (!location) return { error: LOCATION_REQUIRED };
  // The previous text is parsed and formatted too, so that stray spaces or empty slots don't count
  // as a change: 'C-7-|' equals 'C-7-'.
  return location === formatLocation(parseLocation(previousLocation))
    ? { error: LOCATION_UNCHANGED }
    : { location };
}
