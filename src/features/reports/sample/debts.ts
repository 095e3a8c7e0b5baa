/*
 * Answers the debts grid from sample data, following the grid's request. Rows are built from the
 * suppliers' open debts, narrowed by aging bucket and search words, passed through the column
 * filters and finally cut to the requested range.
 */
import { suppliers } from '@/features/sampleBusiness/businesses';
import { gridRows, matchesWords } from '@/features/sampleBusiness/grid';
import { agingBucketOf, debtsTo } from '@/features/sampleBusiness/living/openItems';

import type { DebtListRequest } from '../debts/filters';
import { penaltyOf } from './penalty';

/**
 * A null `agingBucket` keeps all buckets.
 */
export function debtsAnswer({ agGridRequest, agingBucket, searchText }: DebtListRequest) {
  const rows = debtRows()
    .filter(row => agingBucket === null || row.agingBucket === agingBucket)
    .filter(row => matchesWords(searchText, [row.buyerDetailName, String(row.buyerDetailCode)]));
  // The filter of the column `amountStr` compares the number in `amount`.
  const { amountStr: amount, ...others } = agGridRequest.filterModel;
  const matches = gridRows(rows, { filterModel: amount ? { ...others, amount } : others });
  // The total is counted before the cut, so the grid learns how many rows match and not just how
  // many this block holds. `endRow` itself is excluded.
  return { list: matches.slice(agGridRequest.startRow, agGridRequest.endRow), totalRecords: matches.length };
}

function debtRows() {
  return suppliers
    .flatMap(supplier =>
      debtsTo(supplier).map((debt, place) => {
        // Numbers are derived from the supplier's code and the debt's place, so they stay the same
        // between calls while the debts keep their order. Code 3001 at place 1 gives 30011, and
        // from that invoice IN-20011 and receipt 15011. Ten or more debts would run into the
        // numbers of the next code.
        const number = supplier.detailCode * 10 + place;
        // `flag` and `paymentDeadline` are the overdue days with the sign turned: 5 days late
        // gives -1 and -5. Subtracting from 0 avoids the -0 that a plain minus would make of 0.
        return {
          buyerDetailName: supplier.businessName,
          buyerDetailCode: supplier.detailCode,
          description: `فاکتور خرید ${number}`,
          salesInvoiceNo: place === 1 ? `IN-${number - 10_000}` : '',
          flag: 0 - Math.sign(debt.overdueDays),
          paymentDeadline: 0 - debt.overdueDays,
          overdueDays: debt.overdueDays,
          amount: debt.amount,
          paymentDate: debt.dueDate,
          agingBucket: agingBucketOf(debt),
          referenceKindDesc: 'رسید انبار',
          referenceNumberStr: String(number - 15_000),
          memo: place > 2 ? 'قسط خرید اعتباری' : null,
          penalty: penaltyOf(debt),
        };
      }),
    )
    .sort((one, other) => other.overdueDays - one.overdueDays);
}
