/** The state id of a received payment's receipt that the accountants have confirmed. Its letter case matters. */
export const CONFIRMED_RECEIPT_STATE = '955bae8f-2935-4e22-a0b6-4fee40e9f5f1';
