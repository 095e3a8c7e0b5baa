/*
 * Chooses the component for one card by its `kind` and connects it to the `actions` that all cards
 * share. Products and dashboards report back with the message's id and the card's index, which
 * together name the card. Confirm cards are known by their action id and receipts by their
 * attachment id, so their state is looked up in `actions` by that id.
 */
import { Caption } from '@/patterns';

import { CartAddedCard } from '../cards/CartAddedCard';
import { DashboardCard } from '../cards/DashboardCard';
import { HelpImage } from '../cards/HelpImage';
import { ConfirmCard } from '../confirm/ConfirmCard';
import type { AssistantCard } from '../conversation/cards';
import { AnswerCard } from '../parts/AnswerCard';
import { receiptCodesText } from '../photos/receiptCodes';
import { ProductsCard } from '../products/ProductsCard';
import { ReceiptCard } from '../receipt/ReceiptCard';
import { ReceiptPrepare } from '../receipt/ReceiptPrepare';
import { hasFieldToCheck, isBatch } from '../receipt/receiptView';
import { StructuredTable } from '../tables/StructuredTable';
import type { CardActions } from './cardActions';

interface MessageCardProps {
  card: AssistantCard;
  messageId: string;
  /** The card's index among all cards of the message, including the hidden ones. */
  index: number;
  actions: CardActions;
}

export function MessageCard({ card, messageId, index, actions }: MessageCardProps) {
  // The index keeps the ids of two cards of one kind apart: a products card at index 2 of message
  // `m1` gets `assistant-products-m1-2`.
  const idOf = (name: string) => `assistant-${name}-${messageId}-${index}`;

  switch (card.kind) {
    case 'help':
      return <HelpImage image={card.image} />;
    case 'table':
      return <StructuredTable table={card.table} testID={idOf('table-card')} />;
    // Only `onCommand` is withheld while commands can't be sent. Paging, loading more and adding
    // to the cart are passed on regardless.
    case 'products':
      return (
        <ProductsCard
          products={card.products}
          onPage={page => actions.onPageProducts(messageId, index, page)}
          onLoadMore={() => actions.onLoadMoreProducts(messageId, index)}
          onCommand={actions.canCommand ? actions.onCommand : undefined}
          cartQtyOf={actions.cartQtyOf}
          onAddToCart={actions.onAddToCart}
          testID={idOf('products')}
        />
      );
    // A decision or a doubt is kept outside the card, so it is still known when the card is
    // mounted again. Both are undefined until there is an entry for the action.
    case 'confirm':
      return (
        <ConfirmCard
          confirm={card.confirm}
          isSuperseded={actions.supersededIds.has(card.confirm.action_id)}
          result={actions.confirmDecisions[card.confirm.action_id]}
          onDecided={actions.onConfirmDecided}
          mayStand={actions.confirmDoubts[card.confirm.action_id]}
          onDoubt={actions.onConfirmDoubt}
          testID={idOf('confirm')}
        />
      );
    // Only a note that carries a cart line gets a card with a way to the cart; any other is plain
    // text.
    case 'note':
      return card.cart ? (
        <CartAddedCard
          text={card.text}
          line={card.cart}
          onOpenCart={actions.onOpenCart}
          testID={idOf('cart')}
        />
      ) : (
        <Caption text={card.text} tone="secondary" />
      );
    case 'dashboard':
      return (
        <AnswerCard testID={`${idOf('dashboard')}-frame`}>
          <DashboardCard
            data={card.dashboard}
            // After a failure the old period stays selected, so no message is needed.
            onPeriod={period => void actions.onDashboardPeriod(messageId, index, period).catch(() => {})}
            testID={idOf('dashboard')}
          />
        </AnswerCard>
      );
    case 'receipt': {
      const { receipt } = card;
      // The card draws nothing but stays in the message's list, so the indexes of the cards after
      // it don't move.
      if (!hasFieldToCheck(receipt)) return null;
      const attachmentId = receipt.attachment_id ?? '';
      // Undefined as long as there are no codes for this attachment, and the caption then gets no
      // text. The prepare step below has conditions of its own: permission, an attachment and a
      // receipt that isn't a batch.
      const codes = actions.receiptCodes[attachmentId];
      return (
        <ReceiptCard receipt={receipt} testID={idOf('receipt')}>
          <Caption text={codes && receiptCodesText(codes)} testID={idOf('receipt-codes')} />
          {actions.canPrepareReceipt && !!attachmentId && !isBatch(receipt) && (
            <ReceiptPrepare
              receipt={receipt}
              attachmentId={attachmentId}
              getSessionId={actions.getSessionId}
              testID={idOf('receipt-prepare')}
            />
          )}
        </ReceiptCard>
      );
    }
  }
}
