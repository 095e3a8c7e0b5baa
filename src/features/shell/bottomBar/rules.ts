import { BAR_OPTIONS, type BarOption } from './options';

export const SLOT_COUNT = 4;

/** By priority: the first four that are available fill the bar. */
export const SELLER_DEFAULTS: readonly string[] = [
  'home',
  'products',
  'orders',
  'assistant',
  'basket',
  'receivables',
  'debts',
  'customerCard',
  'creditManagement',
  'stock',
  'cardex',
];

export const CUSTOMER_DEFAULTS: readonly string[] = [
  'sellerCatalog',
  'basket',
  'buyerProforma',
  'customerCard',
  'assistant',
  'debts',
  'orders',
  'receivables',
  'creditManagement',
  'stock',
  'cardex',
];

export function defaultsFor(isSeller: boolean): readonly string[] {
  return isSeller ? SELLER_DEFAULTS : CUSTOMER_DEFAULTS;
}

export function optionById(id: string): BarOption | undefined {
  return BAR_OPTIONS.find(option => option.id === id);
}

/** The user's stored choice; null if there is no valid one. An empty list is valid. */
export function parseStoredSlots(text: string | null): string[] | null {
  try {
    const stored: unknown = JSON.parse(text ?? '');
    const isChoice = Array.isArray(stored) && stored.every(id => typeof id === 'string');
    return isChoice ? stored.slice(0, SLOT_COUNT) : null;
  } catch {
    return null;
  }
}

/** Fills the slots with the user's choice, then with the defaults, then with any other available options. */
export function resolveSlots(
  stored: readonly string[] | null,
  availableIds: readonly string[],
  isSeller: boolean,
): string[] {
  const candidates = [...(stored ?? []), ...defaultsFor(isSeller), ...availableIds];
  const usable = candidates.filter(id => availableIds.includes(id));
  return [...new Set(usable)].slice(0, SLOT_COUNT);
}

/** Puts an option into a slot. If it's already in another slot, the two options change places. */
export function placeInSlot(slots: readonly string[], index: number, id: string): string[] {
  return slots.map((held, position) => {
    if (position === index) return id;
    return held === id ? slots[index] : held;
  });
}
