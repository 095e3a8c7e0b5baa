/*
 * Picks the sheet that belongs to the current action and hands it the basket and the shared frame
 * props. It keeps no state: the parent decides which sheet is set and whether it is visible.
 */
import type { ItemKind } from '@/core/server/itemKinds';

import { EditBasketTitleSheet } from '../EditBasketTitleSheet';
import type { BasketRow } from '../rules';
import { SendBasketSheet } from '../send/SendBasketSheet';
import { AddBasketSheet } from './AddBasketSheet';
import type { BasketAction } from './BasketCard';
import { DeleteBasketSheet } from './DeleteBasketSheet';
import { ReasonSheet } from './ReasonSheet';

/**
 * Checking the name tells TypeScript whether a basket is present, as only 'add' goes without one.
 * A new BasketAction needs its own case in the switch below.
 */
export type OpenSheet = { name: 'add' } | { name: BasketAction; basket: BasketRow };

interface BasketSheetProps {
  visible: boolean;
  sheet: OpenSheet;
  kind: ItemKind;
  onClose: () => void;
}

/**
 * The rest object holds visible and onClose, which each sheet receives unchanged.
 */
export function BasketSheet({ sheet, kind, ...frame }: BasketSheetProps) {
  switch (sheet.name) {
    case 'add':
      return <AddBasketSheet kind={kind} {...frame} />;
    case 'title':
      return <EditBasketTitleSheet basket={sheet.basket} {...frame} />;
    case 'delete':
      return <DeleteBasketSheet basket={sheet.basket} kind={kind} {...frame} />;
    case 'reason':
      return <ReasonSheet basket={sheet.basket} {...frame} />;
    case 'send':
      return <SendBasketSheet basket={sheet.basket} kind={kind} {...frame} />;
  }
}
