/*
 * Derives accounting documents from receipts and cheques, without storing any. Each payment or
 * cheque becomes one posting between two fixed accounts. As documents are built anew on each call,
 * they show the current state of their source, and a change made to a document itself is lost.
 */
import { sampleId } from '../ids';
import { allCheques, type LivingCheque } from './chequeBook';
import { allReceipts, type LivingReceipt, paymentText, receiptOf } from './receiptBook';

interface LedgerAccount {
  accountId: string;
  code: number;
  name: string;
}

function account(code: number, name: string): LedgerAccount {
  return { accountId: sampleId('account', code), code, name };
}

export const ACCOUNTS = {
  cash: account(110_101, 'صندوق'),
  bank: account(110_201, 'موجودی نزد بانک‌ها'),
  chequesHeld: account(110_301, 'اسناد دریافتنی'),
  customers: account(110_401, 'حساب‌های دریافتنی تجاری'),
  suppliers: account(210_101, 'حساب‌های پرداختنی تجاری'),
  chequesGiven: account(210_201, 'اسناد پرداختنی'),
};

/** One amount that goes from one account to another, so a document always balances. */
interface Posting {
  debit: LedgerAccount;
  credit: LedgerAccount;
  /** Rial. */
  amount: number;
  description: string;
}

export interface LivingDocument {
  documentId: string;
  documentNo: number;
  date: string;
  description: string;
  partyName: string;
  /** If false, the document only has a temporary number. */
  isFinal: boolean;
  postings: Posting[];
}

/**
 * Where the money lands for each payment method: card terminal and voucher payments both go to the
 * bank account.
 */
const METHOD_ACCOUNTS = {
  cash: ACCOUNTS.cash,
  pos: ACCOUNTS.bank,
  voucher: ACCOUNTS.bank,
  cheque: ACCOUNTS.chequesHeld,
};

export function documentOf(receipt: LivingReceipt): LivingDocument {
  const { documentId, documentNo, receiptNo, date, customer, isConfirmed, payments } = receipt;
  return {
    documentId,
    documentNo,
    date,
    description: `رسید دریافت ${receiptNo} از ${customer.businessName}`,
    partyName: customer.businessName,
    isFinal: isConfirmed,
    postings: payments.map(payment => ({
      debit: METHOD_ACCOUNTS[payment.method],
      credit: ACCOUNTS.customers,
      amount: payment.amount,
      description: paymentText(payment),
    })),
  };
}

/** A cheque that paid for a sale is in the document of that sale's receipt. Any other has its own document. */
export function documentOfCheque(cheque: LivingCheque): LivingDocument {
  // Without this, the same amount would be posted twice, in the receipt's document and in one of
  // the cheque's own.
  if (cheque.payment) return documentOf(receiptOf(cheque.payment.order));

  const { chequeId, isIncoming, serial, amount, steps, party } = cheque;
  // Uses the number at the end of the cheque's id: seeded cheque 51 gets document 9051. The id
  // must therefore end in six digits.
  const documentNo = 9_000 + Number(chequeId.slice(-6));
  const description = `${isIncoming ? 'دریافت' : 'صدور'} چک ${serial}`;
  // A cheque received lowers what customers owe, and a cheque given lowers what is owed to
  // suppliers. Later moves of the cheque add no posting.
  const accounts = isIncoming
    ? { debit: ACCOUNTS.chequesHeld, credit: ACCOUNTS.customers }
    : { debit: ACCOUNTS.suppliers, credit: ACCOUNTS.chequesGiven };
  return {
    documentId: sampleId('document', documentNo),
    documentNo,
    date: steps[0].at,
    description,
    partyName: party?.businessName ?? '',
    isFinal: true,
    postings: [{ ...accounts, amount, description }],
  };
}

export function findDocument(id: string): LivingDocument | undefined {
  // The document of a receipt paid by cheque can occur here more than once, with the same id and
  // content, so taking the first match is enough.
  const documents = [...allReceipts().map(documentOf), ...allCheques().map(documentOfCheque)];
  return documents.find(({ documentId }) => documentId === id);
}
