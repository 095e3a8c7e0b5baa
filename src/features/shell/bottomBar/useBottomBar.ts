/*
 * Works out which pages fill the bottom bar. The user's choice is kept on the device as JSON;
 * `useBottomBar` combines it with the user's rights and the assistant's state, and `resolveSlots`
 * fills the places left over.
 */
import { appConfig } from '@/core/config';
import { createDeviceChoice } from '@/core/device/deviceChoice';
import { useAccess } from '@/core/session/useAccess';
import { useAssistantCapabilities } from '@/features/assistant/queries';

import { BAR_OPTIONS, type BarOption } from './options';
import { optionById, parseStoredSlots, resolveSlots } from './rules';

const storedSlots = createDeviceChoice<readonly string[] | null>('bottomBar.slots', {
  read: parseStoredSlots,
  // Null passes through as null, while an empty list is truthy and is stored as "[]", so the two
  // stay distinct.
  write: ids => ids && JSON.stringify(ids),
});

export const useBottomBarStored = storedSlots.useValue;

/** Null restores the defaults. */
export const setBottomBarSlots = storedSlots.set;

interface BottomBarSlots {
  slots: BarOption[];
  /** The options that the user can choose from. */
  available: BarOption[];
  /**
   * The raw stored choice; it may name options that aren't available now.
   */
  chosen: readonly string[] | null;
}

/** The current slots. They can change when the user's rights and the assistant's answer arrive. */
export function useBottomBar(): BottomBarSlots {
  const chosen = useBottomBarStored();
  const { isSeller, can } = useAccess();
  const { available: hasAssistant } = useAssistantCapabilities();

  // The order of the checks matters: the assistant is decided by its own state alone, and in "dev"
  // it is always offered.
  const available = BAR_OPTIONS.filter(({ assistant, buyerOnly, menuPath }) => {
    if (assistant) return hasAssistant || appConfig.appEnv === 'dev';
    if (buyerOnly && isSeller) return false;
    return !menuPath || can({ anyMenuPath: [menuPath] });
  });
  // If a seller chose only "cardex" and everything is available, the result is cardex, home,
  // products, orders.
  const ids = resolveSlots(
    chosen,
    available.map(({ id }) => id),
    isSeller,
  );
  // `resolveSlots` returns only ids from `available`, which comes from `BAR_OPTIONS`, so the
  // lookup always finds an option.
  return { slots: ids.map(id => optionById(id)!), available, chosen };
}
