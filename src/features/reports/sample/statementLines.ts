/*
 * Builds the sample lines of an income statement and of a balance sheet from the sample goods,
 * warehouses, customers and suppliers. Accounts are made first, then each group is wrapped with a
 * heading, a total and a gap, and results are worked out from the rounded accounts. The count,
 * order and codes of the lines do not depend on `share`, so statementAnswer can compare two
 * periods by position. Both statements end with a hidden line and contain a line that isAlertLine
 * picks out.
 */
import { suppliers } from '@/features/sampleBusiness/businesses';
import { wholeBy } from '@/features/sampleBusiness/chance';
import { goods } from '@/features/sampleBusiness/goods';
import { allCustomers } from '@/features/sampleBusiness/living/customerBook';
import { balanceOf } from '@/features/sampleBusiness/living/ledger';
import { totalOf, unclearedChequesOf } from '@/features/sampleBusiness/living/openItems';
import { stockOf } from '@/features/sampleBusiness/living/stockBook';
import { warehouses } from '@/features/sampleBusiness/warehouses';

import { BALANCE_CHECK_LINE_CODE, STATEMENT_LINE_TYPE } from '../statements/rules';

export interface SampleLine {
  lineCode: string;
  label: string;
  lineType: number;
  indent: number;
  /**
   * Null on headings and gaps, which have no amount of their own.
   */
  amount: number | null;
  isHidden?: boolean;
}

/**
 * An account whose amount is known to be a number, so it can be summed without null checks.
 */
type Account = SampleLine & { amount: number };

/**
 * The visible lines to aim for. The hidden UNMAPPED line comes on top of these.
 */
const INCOME_LINE_COUNT = 1_500;
const ONE_SIDED_POSTING = 12_500_000;
const { header, accountRange, formula, spacer } = STATEMENT_LINE_TYPE;

/**
 * Rounds here, before anything is summed, so that totals agree with the amounts on the lines.
 */
function account(lineCode: string, label: string, amount: number): Account {
  return { lineCode, label, lineType: accountRange, indent: 1, amount: Math.round(amount) };
}

function total(lineCode: string, label: string, amount: number): Account {
  return { lineCode, label, lineType: formula, indent: 0, amount };
}

/**
 * The code also names the closing lines: 'COST' gives COST, COST_TOTAL and COST_GAP.
 */
function section(code: string, label: string, accounts: Account[]): SampleLine[] {
  return [
    { lineCode: code, label, lineType: header, indent: 0, amount: null },
    ...accounts,
    total(`${code}_TOTAL`, `جمع ${label}`, totalOf(accounts)),
    { lineCode: `${code}_GAP`, label: '', lineType: spacer, indent: 0, amount: null },
  ];
}

/** A long statement, with the sales of each item in each warehouse. `share` is the reported part of the year. */
export function incomeLines(share: number): SampleLine[] {
  // The quantity does not depend on `share` until it is multiplied, so a longer period scales the
  // same sales. It may be a fraction; only the money is rounded. With three warehouses, `place * 3
  // + step` differs for each pair: place 2 and step 1 give 7.
  const sold = goods.flatMap((good, place) =>
    warehouses.map(({ city }, step) => ({ good, city, qty: wholeBy(place * 3 + step, 0, 12) * share })),
  );
  const sales = sold.map(({ good, city, qty }, place) =>
    account(`SALES_${place}`, `${good.name} (${city})`, good.salePrice * qty),
  );
  const costs = goods.map((good, place) => {
    const qty = sold.filter(each => each.good === good).reduce((sum, each) => sum + each.qty, 0);
    return account(`COST_${place}`, good.name, good.averagePurchasePrice * qty);
  });
  // The code EXPENSES_DIRECT ends in a suffix that isAlertLine looks for, so this line is shown as
  // an alert.
  const expenses = [
    account('WAGES', 'حقوق و دستمزد', 7_840_000_000 * share),
    account('RENT', 'اجاره و انبارداری', 2_160_000_000 * share),
    account('FREIGHT', 'حمل و توزیع', 935_000_000 * share),
    account('EXPENSES_DIRECT', 'ثبت مستقیم روی سرگروه هزینه‌ها', 18_400_000 * share),
  ];
  // Taken from all the costs, before some are folded into COST_OTHER. Folding keeps their sum, so
  // the profit still fits the lines.
  const grossProfit = totalOf(sales) - totalOf(costs);

  const linesWith = (costLines: Account[]) => [
    ...section('SALES', 'فروش', sales),
    ...section('COST', 'بهای تمام‌شده', costLines),
    total('GROSS_PROFIT', 'سود ناخالص', grossProfit),
    ...section('EXPENSES', 'هزینه‌ها', expenses),
    total('NET_PROFIT', 'سود (زیان) خالص', grossProfit - totalOf(expenses)),
  ];
  // The lines without any cost account are counted first, and one more place is kept for
  // COST_OTHER. If they come to 1,400, room is 99: 99 costs and COST_OTHER fill up the 1,500.
  const room = INCOME_LINE_COUNT - linesWith([]).length - 1;
  return [
    ...linesWith([...costs.slice(0, room), account('COST_OTHER', 'سایر کالاها', totalOf(costs.slice(room)))]),
    { ...total('UNMAPPED', 'حساب‌های خارج از صورت', 0), indent: 1, isHidden: true },
  ];
}

/** Today's balances, multiplied by `share` for an earlier day. */
export function balanceLines(share: number): SampleLine[] {
  // The share is applied to the sum, so fixed figures are passed as lists of one to be scaled too.
  const sum = (amounts: number[]) => amounts.reduce((all, amount) => all + amount, 0) * share;
  const balances = allCustomers().map(balanceOf);
  // Depreciation is negative, so it lowers the total of the assets.
  const assets = [
    account('CASH', 'موجودی نقد و بانک', sum([8_412_650_000])),
    account('RECEIVABLES', 'حساب‌های دریافتنی', sum(balances.filter(balance => balance > 0))),
    account('CHEQUES', 'اسناد دریافتنی', sum(allCustomers().map(each => totalOf(unclearedChequesOf(each))))),
    account('STOCK', 'موجودی کالا', sum(goods.map(good => stockOf(good) * good.averagePurchasePrice))),
    account('FIXED', 'دارایی‌های ثابت', sum([64_000_000_000])),
    account('DEPRECIATION', 'استهلاک انباشته', sum([-9_600_000_000])),
  ];
  // Customers with a negative balance have paid ahead. The minus sign turns that into a positive
  // liability.
  const liabilities = [
    account('PAYABLES', 'حساب‌های پرداختنی', sum(suppliers.map(({ debt }) => debt))),
    account('ADVANCES', 'پیش‌دریافت از مشتریان', -sum(balances.filter(balance => balance < 0))),
  ];
  const capital = account('CAPITAL', 'سرمایه', 100_000_000_000);
  // Retained profit takes up whatever is left, less the one-sided posting. With assets of 150
  // billion, liabilities of 30 and capital of 100, it is 19,987,500,000, and the balance check
  // comes to exactly 12,500,000.
  const retained = totalOf(assets) - totalOf(liabilities) - capital.amount - ONE_SIDED_POSTING;

  return [
    ...section('ASSETS', 'دارایی‌ها', assets),
    ...section('LIABILITIES', 'بدهی‌ها', liabilities),
    ...section('EQUITY', 'حقوق مالکانه', [capital, account('RETAINED', 'سود انباشته', retained)]),
    total(BALANCE_CHECK_LINE_CODE, 'کنترل تراز', ONE_SIDED_POSTING),
    { ...total('MEMORANDUM', 'حساب‌های انتظامی', -ONE_SIDED_POSTING), indent: 1, isHidden: true },
  ];
}
