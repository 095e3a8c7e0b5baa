import type { ConfirmDecisions, ConfirmDoubts } from '../conversation/useProposals';
import type { AssistantActionResult, AssistantProduct } from '../payloads';
import type { ReceiptCodes } from '../photos/receiptCodes';

/** What every message's cards know of the conversation, and can do to it. It stays the same while words come in. */
export interface CardActions {
  canCommand: boolean;
  /** Sends a text as the user's next question. */
  onCommand: (text: string) => void;
  onPageProducts: (messageId: string, cardIndex: number, page: number) => Promise<void>;
  onLoadMoreProducts: (messageId: string, cardIndex: number) => Promise<void>;
  onDashboardPeriod: (messageId: string, cardIndex: number, period: string) => Promise<void>;
  cartQtyOf: (productId: string) => number;
  /** Absent while products can't be added. */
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
