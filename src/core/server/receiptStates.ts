/** The state of a received-payment receipt that the accountants have confirmed; compared letter for letter. */
export const CONFIRMED_RECEIPT_STATE = '955bae8f-2935-4e22-a0b6-4fee40e9f5f1';
