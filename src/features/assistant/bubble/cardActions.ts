import type { ConfirmDecisions, ConfirmDoubts } from '../conversation/useProposals';
import type { AssistantActionResult, AssistantProduct } from '../payloads';
import type { ReceiptCodes } from '../photos/receiptCodes';

/** The conversation's state and actions for the cards. The object stays the same while a reply grows. */
export interface CardActions {
  canCommand: boolean;
  /** Sends a text as the user's next question. */
  onCommand: (text: string) => void;
  onPageProducts: (messageId: string, cardIndex: number, page: number) => Promise<void>;
  onLoadMoreProducts: (messageId: string, cardIndex: number) => Promise<void>;
  onDashboardPeriod: (messageId: string, cardIndex: number, period: string) => Promise<void>;
  cartQtyOf: (productId: string) => number;
  /** Undefined while products can't be added. */
  onAddToCart?: (product: AssistantProduct, qty: number) => void;
  onOpenCart: () => void;
  supersededIds: ReadonlySet<string>;
  confirmDecisions: ConfirmDecisions;
  confirmDoubts: ConfirmDoubts;
  onConfirmDecided: (actionId: string, result: AssistantActionResult) => void;
  onConfirmDoubt: (actionId: string, mayStand: boolean) => void;
  canPrepareReceipt: boolean;
  receiptCodes: ReceiptCodes;
  getSessionId: () => string | null;
}
