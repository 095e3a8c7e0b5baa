/** The server's ids for the states of an order. Their names on the screen always come from the server. */
export const ORDER_STATE = {
  /** A buyer's basket, or a sale that isn't complete yet. */
  draft: '8ecc3937-670b-4506-9583-34ffe6d70f3e',
  purchaseRequest: 'cffbae99-da3e-4e85-8a5b-140427497fa6',
  proforma: '85a0e0f3-6c58-4bd2-9625-1debdbc3f477',
  proformaUnderReview: '3c9d1f74-58ab-4e0d-9f3a-6b2e41d78c05',
  financialReview: 'bbd1ba6e-c33f-4166-8e45-353d2c0f849b',
  collecting: '9fae675c-bac9-4ee0-bd97-1607aefa49bd',
  goodsReceived: 'b8931455-028a-404c-b5bb-50ef97fba560',
  canceled: '81d7f3c8-c1e3-4bc2-ad45-99ddf6c178f9',
  invoiceCanceled: '1e1dda9f-c38b-4503-8170-28fc4f7ee475',
  invoice: 'a7c52c26-bf61-47df-896d-b58587ed5e88',
  proformaReceived: '6d2f8b41-93ac-4e57-8f26-1c05a7d3e948',
  awaitingSellerFinancialApproval: '19e0e819-0e92-4977-bcac-f5571b04755c',
  collectingByCounterparty: '7a2b5c35-f95b-4da3-9b51-2ec77fe7f490',
} as const;

export type OrderStateKey = keyof typeof ORDER_STATE;

export const DRAFT_STATE_ID = ORDER_STATE.draft;
export const PROFORMA_STATE_ID = ORDER_STATE.proforma;
