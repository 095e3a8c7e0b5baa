/*
 * Plays one order from start to end through the real screens and requires the same figures at
 * every stop. Two pages take part: the buyer's fills and sends a basket, and the seller's
 * allocates stock, issues the proforma, takes a cheque, ships, receives and reads the books. The
 * expected amounts all derive from one good, one quantity and one discount fixed as constants, and
 * the id of the basket leads to the order on the later screens. Dashboard figures are read once at
 * the beginning, and later values are checked as differences from them. The helpers must run in
 * the order of the flow, because each one needs the state that the one before it left on the
 * server.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { toLatinDigits, toPersianDigits } from '@/core/format/digits';
import { customers, seller } from '@/features/sampleBusiness/businesses';
import { goods } from '@/features/sampleBusiness/goods';

import { flow } from './support/flow';
import { choose, fill, inFront, openFromMore, press, says } from './support/front';
import { attachToLastCheque, typeCheque } from './support/payment';
import { MOVE } from './support/warehouse';

const SEND_BASKET = 'PUT /api/sal/order/orderStateChange';
const ADD_CHEQUE = 'POST /api/fin/cheque';

const [SHOP] = customers;
/**
 * The quantity sold below has to be above the minimum order and well within the stock of the first
 * warehouse. Goods with a sale policy are left out, so that the gross amount is simply quantity
 * times price.
 */
const GOOD = goods.find(
  ({ stock, minimumOrder, isSalePolicy }) => stock[0].qty > 100 && minimumOrder < 5 && !isSalePolicy,
)!;
const [SHELF] = GOOD.stock;
const BASKET_TITLE = 'سفارش امروز';
const CHEQUE_SERIAL = '771001';
const BILL_NUMBER = '9001';

const QTY = 7;
const GROSS = QTY * GOOD.salePrice;
/** Not a round number, so that the tax has to be rounded and every digit matters. */
const DISCOUNT = 12_347;
const NET = GROSS - DISCOUNT;
/**
 * The tax is a tenth of the net amount, rounded to a whole number. With a price of 1,000,000, the
 * gross is 7,000,000, the net 6,987,653 and the tax 698,765.3, rounded to 698,765, so 7,686,418 is
 * payable.
 */
const PAYABLE = NET + Math.round(NET / 10);

/** Matches the whole number, not a part of a longer one. The server's own texts group digits by commas. */
function figure(value: number): RegExp {
  // 1234 becomes ۱,۲۳۴, and its comma then matches either separator. The lookarounds in the next
  // step keep ۷ from being found inside ۱۷ or ۷٬۰۰۰.
  const digits = toPersianDigits(value.toLocaleString('en')).replaceAll(',', '[,٬]');
  return new RegExp(`(?<![۰-۹,٬٫])${digits}(?![۰-۹,٬٫])`);
}

/**
 * Waits for each value in turn, so it can be called before the data has arrived. A value may stand
 * in any element inside the place; neither the order nor the label beside it is checked.
 */
async function shows(place: Locator, ...values: number[]): Promise<void> {
  for (const value of values) await place.getByText(figure(value)).first().waitFor();
}

/**
 * Unlike shows, this reads the text once and doesn't wait for a certain value. Separators go
 * first, so ۱٬۲۳۴ is read as 1234 and not as 1. Text without digits gives NaN instead of an error.
 */
async function firstFigureIn(place: Locator): Promise<number> {
  const [digits] = /\d+/.exec(toLatinDigits(await place.innerText()).replaceAll('٬', '')) ?? [];
  return Number(digits);
}

/** A tile shortens a long amount, and shows it in full after a tap. */
async function revealed(page: Page, testId: string): Promise<Locator> {
  await press(page, testId);
  return inFront(page, `${testId}-full`);
}

/**
 * Cuts by the length of the prefix without comparing it, so the locator must already select by
 * that prefix: basket-title-42 gives 42. A missing attribute gives an empty id.
 */
async function idOf(card: Locator, prefix: string): Promise<string> {
  return ((await card.getAttribute('data-testid')) ?? '').slice(prefix.length);
}

/**
 * For a button whose first call loses its answer. Waiting for the failure message makes the second
 * press a real retry, not a double click during the first call.
 */
async function pressAgainAfter(page: Page, testId: string, failureTestId: string): Promise<void> {
  await press(page, testId);
  await inFront(page, failureTestId).waitFor();
  await press(page, testId);
}

/** Returns the basket's id, which is also the order's. */
async function orderFromCatalogue(page: Page): Promise<string> {
  await press(page, 'btn-basket-add');
  await press(page, 'basket-add-store-search');
  await page.getByTestId(`basket-add-store-option-${seller.ownerNetworkId}`).click();
  await fill(page, 'input-basket-add-title', BASKET_TITLE);
  await press(page, 'btn-basket-add-save');
  // The id isn't known before the server has created the basket, so it is taken from the test id
  // of the title that now appears in the list.
  const id = await idOf(
    page.getByTestId(/^basket-title-/).filter({ hasText: BASKET_TITLE }),
    'basket-title-',
  );

  await press(page, 'tab-sellerCatalog');
  await press(page, 'btn-catalog-seller');
  await press(page, 'catalog-seller-list-search');
  await page.getByTestId('catalog-seller-list').getByText(seller.businessName).click();
  await fill(page, 'input-catalog-search', GOOD.partNumber);
  const item = GOOD.ownerMarketSourceBaseItemId;
  await shows(inFront(page, `catalog-row-${item}`), GOOD.salePrice);
  await press(page, `btn-catalog-row-add-${item}`);
  await press(page, `add-to-basket-option-${id}`);
  await fill(page, 'add-to-basket-qty-input', QTY);
  await press(page, 'btn-add-to-basket-save');
  // The row has to show the added quantity before the tab changes; otherwise the basket could be
  // opened before the item was saved.
  await shows(inFront(page, `catalog-row-${item}`), QTY);

  await press(page, 'tab-basket');
  await shows(inFront(page, `basket-${id}`), GROSS);
  await press(page, `btn-basket-send-${id}`);
  await shows(inFront(page, 'basket-send-preview'), QTY, GROSS);
  await press(page, 'basket-send-warehouse-search');
  await press(page, /^basket-send-warehouse-option-/);
  await pressAgainAfter(page, 'btn-basket-send-confirm', 'basket-send-error');
  // The sent basket has to leave the list, which shows that the repeated sending ended well
  // although its first answer was lost.
  await page.getByTestId(`basket-${id}`).waitFor({ state: 'detached' });
  return id;
}

/**
 * The amount is the order's current total: gross while it is a draft, net once the discount is
 * given. The gross stays visible among the amounts and on the item in both cases. The last step
 * goes back to the list, so that the next call doesn't start inside an open order.
 */
async function checkOrder(page: Page, id: string, state: string, amount: number): Promise<void> {
  await press(page, 'tab-orders');
  await says(inFront(page, `order-${id}`), state);
  await shows(inFront(page, `order-${id}`), amount);
  await press(page, `order-${id}`);
  await says(inFront(page, 'card-order-header'), state);
  await shows(inFront(page, 'card-order-amounts'), GROSS, amount);
  await press(page, 'order-tabs-items');
  await shows(inFront(page, 'order-item-0'), QTY, GOOD.salePrice, GROSS);
  await press(page, 'btn-back');
}

/** Opens the screens that have to change later, so that the cache holds their old data and tabs stay mounted. */
async function lookAround(page: Page): Promise<void> {
  await checkStock(page, SHELF.qty);
  // Each pair is an entry of the menu and the test id prefix of the rows behind it. The digit in
  // the pattern matters: collection-12 is a row, but collection-summary is not.
  for (const [entry, row] of [
    ['readyForCollection', 'collection'],
    ['billOfLading', 'shipping'],
    ['searchCheques', 'cheque'],
  ]) {
    await openFromMore(page, entry);
    await page
      .getByTestId(new RegExp(`^${row}-\\d`))
      .first()
      .waitFor();
  }
  await openLedger(page);
}

/**
 * Called with the full stock before the sale and with seven less after the receipt, so a stock of
 * 120 has to read 113 the second time.
 */
async function checkStock(page: Page, qty: number): Promise<void> {
  await openFromMore(page, 'stock');
  await press(page, `inventory-warehouse-${SHELF.warehouseId}`);
  await fill(page, 'input-inventory-search', GOOD.partNumber);
  const row = inFront(page, `inventory-row-${GOOD.ownerMarketSourceBaseItemId}`);
  await shows(row.getByTestId('inventory-invQty'), qty);
}

/**
 * The whole quantity is allocated from the one warehouse whose stock is checked later. The
 * discount has to be saved before the proforma is issued, because the payable amount on the
 * proforma includes it.
 */
async function offerProforma(page: Page, id: string): Promise<void> {
  await openFromMore(page, 'sale');
  await press(page, `sale-${id}`);
  await press(page, /^btn-line-allocate-/);
  await fill(page, `stepper-${SHELF.warehouseId}-input`, QTY);
  await press(page, 'btn-allocation-close');
  await says(inFront(page, /^btn-line-allocate-/), `تخصیص ${QTY} از ${QTY}`);
  await shows(inFront(page, /^sale-line-/), GROSS);

  await press(page, 'sale-invoice-totals');
  await fill(page, 'input-header-discount', DISCOUNT);
  await press(page, 'btn-header-discount-save');
  await shows(inFront(page, 'sale-invoice-payable'), PAYABLE);
  await press(page, 'btn-sale-proforma');
  await shows(inFront(page, 'sheet-proforma'), PAYABLE);
  await press(page, 'btn-proforma-issue');
  // This button is where the payment helper starts, so its appearance marks the end of issuing.
  await inFront(page, 'btn-sale-payment').waitFor();
}

async function takeChequeAndFinalize(page: Page): Promise<void> {
  await press(page, 'btn-sale-payment');
  await choose(page, 'select-payment-term', /نقدی$/);
  await shows(inFront(page, 'payment-remainder'), PAYABLE);
  await press(page, 'payment-cheque-toggle');
  // The cheque covers the full payable amount, which is why the remainder has to fall to 0 and the
  // ledger balance ends where it began.
  await typeCheque(page, CHEQUE_SERIAL, String(PAYABLE));
  await pressAgainAfter(page, 'cheque-draft-save', 'cheque-draft-error');
  await shows(inFront(page, 'payment-remainder'), 0);
  await attachToLastCheque(page, 1);
  await press(page, 'btn-payment-finalize');
  await press(page, 'btn-finalize-confirm');
  await page.getByTestId('screen-sale-payment').waitFor({ state: 'detached' });
}

async function collectShipAndReceive(page: Page): Promise<void> {
  await openFromMore(page, 'readyForCollection');
  // The sample shop has older requests, so the total is needed to find this one.
  const card = page
    .getByTestId(/^collection-[\d-]+$/)
    .filter({ hasText: SHOP.businessName })
    .filter({ hasText: toPersianDigits(`اقلام1مجموع کالاها${QTY}`) });
  const id = await idOf(card, 'collection-');
  await card.click();
  await says(inFront(page, 'collection-summary'), `1 قلم، ${QTY} عدد`);
  await press(page, 'btn-collection-accept');
  // The first acceptance took effect although its answer was lost, so the retry is told that the
  // request is no longer in the list. The sheet stays open on that message and has to be cancelled
  // by hand.
  await pressAgainAfter(page, 'sheet-collection-accept-confirm', 'sheet-collection-accept-error');
  await says(inFront(page, 'sheet-collection-accept-error'), 'این مورد دیگر در این فهرست نیست.');
  await press(page, 'sheet-collection-accept-cancel');
  await press(page, 'btn-back');

  await openFromMore(page, 'billOfLading');
  await shows(inFront(page, `shipping-${id}`), QTY);
  await press(page, `shipping-${id}-more`);
  await press(page, 'sheet-shipping-actions-transport');
  // The bill number typed here is the only link to the receipt screen, which searches by it below.
  await fill(page, 'sheet-transport-bill', BILL_NUMBER);
  await fill(page, 'sheet-transport-cost', 1_500_000);
  await press(page, 'sheet-transport-submit');
  await says(inFront(page, `shipping-${id}`), BILL_NUMBER);

  await openFromMore(page, 'receiptRegistration');
  await fill(page, 'input-receipt-bill', BILL_NUMBER);
  await press(page, 'btn-receipt-bill-search');
  await shows(inFront(page, /^receipt-item-/), QTY);
  await press(page, 'btn-receipt-temporary');
  await press(page, 'sheet-receipt-temporary-confirm');
  await press(page, 'receipt-tabs-permanent');
  await press(page, `permanent-${id}`);
  // The quantity sits in an input, whose value isn't part of the page's text, so shows couldn't
  // find it.
  assert.equal(await page.getByTestId(/^permanent-item-.*-qty$/).inputValue(), toPersianDigits(QTY));
  await press(page, 'btn-permanent-receipt');
  await press(page, 'sheet-permanent-receipt-submit');
  await inFront(page, 'screen-receipt-registration').waitFor();

  await checkStock(page, SHELF.qty - QTY);
}

/**
 * Used both before the sale and after it. Waiting for a count of 1 makes sure that the search has
 * taken effect and row 0 is the right customer.
 */
async function openLedger(page: Page): Promise<void> {
  await openFromMore(page, 'customerCard');
  await fill(page, 'input-customer-card-search', SHOP.detailCode);
  await shows(inFront(page, 'customer-card-count'), 1);
  await press(page, 'customer-card-row-0-view');
  await press(page, 'customer-card-ledger-toggle');
  // The sale is paid in full, so the balance doesn't change.
  await shows(inFront(page, 'customer-card-closing-balance'), Math.abs(SHOP.debt));
}

async function checkBooks(page: Page): Promise<void> {
  await openFromMore(page, 'searchCheques');
  const cheque = page.getByTestId(/^cheque-[\d-]+$/).filter({ hasText: toPersianDigits(CHEQUE_SERIAL) });
  await fill(page, 'input-cheque-search', CHEQUE_SERIAL);
  await shows(cheque, PAYABLE);
  await cheque.click();
  await press(page, 'link-cheque-document');
  for (const part of ['card-document', 'journal-row-0', 'journal-row-1']) {
    await shows(inFront(page, part), PAYABLE);
  }
  await press(page, 'btn-back');

  await openLedger(page);
  await fill(page, 'customer-card-ledger-search', PAYABLE);
  const lines = page.getByTestId(/^ledger-row-/);
  // The running balance rises by the invoice and falls back with the cheque. With a debt of
  // 5,000,000 and 7,686,418 payable, the invoice row shows 12,686,418 and the cheque row
  // 5,000,000.
  await shows(lines.filter({ hasText: 'فاکتور فروش' }), PAYABLE, Math.abs(SHOP.debt + PAYABLE));
  await shows(lines.filter({ hasText: toPersianDigits(CHEQUE_SERIAL) }), PAYABLE, Math.abs(SHOP.debt));
}

/**
 * Returns a locator without waiting for the reply; the caller waits by looking for figures in it.
 */
async function askAssistant(page: Page, question: string): Promise<Locator> {
  await press(page, 'tab-assistant');
  await fill(page, 'input-assistant-question', question);
  await press(page, 'btn-assistant-send');
  return inFront(page, /^assistant-message-assistant-/);
}

/** Today's figures of the manager's and the accountant's dashboards. */
async function readDashboards(page: Page) {
  await press(page, 'tab-home');
  await press(page, 'home-views-5');
  await press(page, 'home-period-today');
  const received = await firstFigureIn(await revealed(page, 'kpi-todayReceipt-amount'));
  // This view is left open on purpose: the final check returns to the home tab and reads its tiles
  // without choosing a view first.
  await press(page, 'home-views-1');
  return {
    received,
    inProgress: await firstFigureIn(inFront(page, 'kpi-inProgress')),
    qty: await firstFigureIn(inFront(page, 'kpi-qty')),
    sold: await firstFigureIn(await revealed(page, 'kpi-sale-amount')),
  };
}

flow(
  'an order has the same figures on every screen from catalogue to ledger, on a slow network that loses answers',
  { as: 'seller' },
  async ({ page, platform, openPage }) => {
    // Only the first matching interference affects a call, so these come before `slow`.
    for (const target of [SEND_BASKET, ADD_CHEQUE, MOVE]) await platform.loseAnswer(target, { status: 504 });
    await platform.slow('/api/**', 150);
    const morning = await readDashboards(page);

    const buyer = await openPage({ as: 'buyer', path: '/basket' });
    const id = await orderFromCatalogue(buyer);

    // The seller comes back to the app.
    await page.reload();
    // A draft counts as an order in progress but not yet as a sale, so the other three figures
    // have to stay as they were.
    assert.deepEqual(await readDashboards(page), { ...morning, inProgress: morning.inProgress + 1 });
    await checkOrder(page, id, 'پیش‌نویس', GROSS);
    await lookAround(page);
    await offerProforma(page, id);
    await buyer.reload();
    await press(buyer, 'tab-buyerProforma');
    await shows(inFront(buyer, `proforma-${id}`), PAYABLE);

    await takeChequeAndFinalize(page);
    await collectShipAndReceive(page);
    await checkOrder(page, id, 'دریافت کالا', NET);
    await checkBooks(page);
    await shows(await askAssistant(page, 'سفارش‌های آخر'), PAYABLE);

    await press(page, 'tab-home');
    // The page isn't reloaded before these checks, so the dashboard has to pick up the changes by
    // itself. The finished order is no longer in progress, sales grow by the net amount, and
    // receipts grow by the payable amount with tax.
    await shows(inFront(page, 'kpi-qty'), morning.qty + QTY);
    await shows(inFront(page, 'kpi-inProgress'), morning.inProgress);
    await shows(await revealed(page, 'kpi-sale-amount'), morning.sold + NET);
    await press(page, 'home-views-5');
    await shows(await revealed(page, 'kpi-todayReceipt-amount'), morning.received + PAYABLE);

    await shows(await askAssistant(buyer, 'اقلام فاکتور آخر'), QTY, GROSS, PAYABLE);
    // The save button of the cheque was pressed twice, yet one request to add it may be on record.
    assert.equal((await platform.requests(ADD_CHEQUE)).length, 1);
  },
);
