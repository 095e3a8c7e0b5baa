/*
 * Holds the cart in a small store outside React's state and shows it through
 * `useSyncExternalStore`. Each action becomes a step from the current lines to new ones: it waits
 * for the stored cart, shows the result and then saves it. The screen therefore doesn't wait for
 * the write.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';

import type { AssistantCartEvent, CartProduct } from '../payloads';
import {
  addToCart,
  applyCartEvent,
  type CartLines,
  removeFromCart,
  setCartQty,
  setPurchasePrice,
} from './cart';
import { readStoredCart, type UserId, writeStoredCart } from './storage';

/** One user's cart on the device. Changes wait until the stored cart has been read, so that they don't overwrite it. */
function createCart(userId: UserId) {
  let lines: CartLines = [];
  let loading: Promise<void> | undefined;
  const listeners = new Set<() => void>();

  function show(next: CartLines) {
    // Set before the listeners run, since they read it through `getLines`. Between changes the
    // same list is returned, as `useSyncExternalStore` requires.
    lines = next;
    listeners.forEach(listener => listener());
  }

  // The first call's promise is kept, so the cart is read once and later calls can't put the old
  // lines back.
  const load = () => (loading ??= readStoredCart(userId).then(show));

  async function change(step: (current: CartLines) => CartLines) {
    await load();
    // `lines` is read after the wait, so two taps during loading both count: the second step
    // starts from the first one's result.
    show(step(lines));
    await writeStoredCart(userId, lines);
  }

  return {
    load,
    getLines: () => lines,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    actions: {
      add: (product: CartProduct, qty: number) => void change(all => addToCart(all, product, qty)),
      setQty: (product: CartProduct, qty: number) => void change(all => setCartQty(all, product, qty)),
      remove: (productId: string) => void change(all => removeFromCart(all, productId)),
      setPurchasePrice: (productId: string, price: number | null) =>
        void change(all => setPurchasePrice(all, productId, price)),
      apply: (event: AssistantCartEvent) => void change(all => applyCartEvent(all, event)),
      clear: () => void change(() => []),
    },
  };
}

/** `userId` is only read once: another user gets another conversation, and with it another cart. */
export function useCart(userId: UserId) {
  const [cart] = useState(() => createCart(userId));
  const lines = useSyncExternalStore(cart.subscribe, cart.getLines);
  useEffect(() => void cart.load(), [cart]);
  return { lines, ...cart.actions };
}
