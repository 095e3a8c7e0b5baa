import { EditBasketTitleSheet } from '../EditBasketTitleSheet';
import type { BasketRow, ItemKind } from '../rules';
import { AddBasketSheet } from './AddBasketSheet';
import type { BasketAction } from './BasketCard';
import { DeleteBasketSheet } from './DeleteBasketSheet';
import { ReasonSheet } from './ReasonSheet';
import { SendBasketSheet } from '../send/SendBasketSheet';

export type OpenSheet = { name: 'add' } | { name: BasketAction; basket: BasketRow };

interface BasketSheetProps {
  sheet: OpenSheet | null;
  kind: ItemKind;
  onClose: () => void;
}

/** The one sheet that is open over the list. */
export function BasketSheet({ sheet, kind, onClose }: BasketSheetProps) {
  switch (sheet?.name) {
    case 'add':
      return <AddBasketSheet kind={kind} onClose={onClose} />;
    case 'title':
      return <EditBasketTitleSheet basket={sheet.basket} onClose={onClose} />;
    case 'delete':
      return <DeleteBasketSheet basket={sheet.basket} onClose={onClose} />;
    case 'reason':
      return <ReasonSheet basket={sheet.basket} onClose={onClose} />;
    case 'send':
      return <SendBasketSheet basket={sheet.basket} kind={kind} onClose={onClose} />;
    default:
      return null;
  }
}
