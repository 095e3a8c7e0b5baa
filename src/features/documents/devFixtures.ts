/*
 * Answers the two document requests from the sample document book during development. Both look up
 * the same document by its id; one then reduces it to a header and the other expands its postings
 * into journal rows. The answers have the form that the document service reads, so a change there
 * must be repeated here.
 */
import { registerDevFixture } from '@/core/server/devFixtures';
import { findDocument, type LivingDocument } from '@/features/sampleBusiness/living/documentBook';
import { totalOf } from '@/features/sampleBusiness/living/openItems';
import { fullName, staff } from '@/features/sampleBusiness/people';
import { columnsOf } from '@/features/sampleBusiness/serverTexts';

import type { AccountingDocument } from './rules';

/**
 * The account columns are nested under one heading, so these columns also exercise the flattening
 * in `journalColumnsOf`. That function drops "actions", for which the rows have no value.
 */
const JOURNAL_COLUMNS = [
  ...columnsOf({ rowNumber: 'ردیف' }),
  {
    headerName: 'حساب',
    children: columnsOf({ accountCode: 'کد', accountName: 'نام', detailName: 'تفصیلی' }),
  },
  ...columnsOf({ description: 'شرح', debit: 'بدهکار', credit: 'بستانکار', actions: 'عملیات' }),
];

export function registerDocumentsDevFixtures(): void {
  registerDevFixture('fin', 'POST', 'document/byId', ({ documentId }) => {
    const document = findDocument(documentId);
    return document ? headerOf(document) : null;
  });
  // An unknown id still gives the columns, with an empty list. It is the header's null that tells
  // the screen that there is no document.
  registerDevFixture('fin', 'POST', 'journal/doc', ({ documentId }) => {
    const document = findDocument(documentId);
    return { meta: JOURNAL_COLUMNS, list: document ? journalOf(document) : [] };
  });
}

/**
 * Document 12 has the number "12" once it is final. Before that its number is null and only "T-12"
 * can be shown.
 */
function headerOf({ documentNo, isFinal, date, description, postings }: LivingDocument): AccountingDocument {
  return {
    documentNoStr: isFinal ? String(documentNo) : null,
    tempRegNumber: `T-${documentNo}`,
    status: isFinal ? 'قطعی' : 'موقت',
    regDate: date,
    description,
    amount: totalOf(postings),
    author: fullName(staff[6]),
  };
}

/**
 * Each posting becomes two rows, debit before credit, with the same amount on opposite sides, so
 * the journal always balances. Rows are numbered after the flattening: the second posting gets
 * rows 3 and 4.
 */
function journalOf({ postings, partyName }: LivingDocument) {
  return postings
    .flatMap(({ debit, credit, amount, description }) => [
      { account: debit, description, debit: amount, credit: 0 },
      { account: credit, description, debit: 0, credit: amount },
    ])
    .map(({ account, ...row }, index) => ({
      rowNumber: index + 1,
      accountCode: account.code,
      accountName: account.name,
      detailName: partyName,
      ...row,
    }));
}
