/*
 * Plays a user's actions on the simulated phone and checks what the screen then reads or which
 * calls reached the local platform. Each flow starts on a new phone after a reset of the sample
 * data, so none relies on an earlier one. Within a flow the order matters, because the keyboard,
 * its cursor and the open sheet carry over from one step to the next.
 */
import assert from 'node:assert/strict';
import { setTimeout as pause } from 'node:timers/promises';

import { sampleId } from '@/features/sampleBusiness/ids';

import { phoneFlow } from './phoneFlow';

const CHANGE_LINE = 'PUT /api/sal/order/orderDetail';
/** The app leaves the field a moment after the keyboard has closed. */
const KEYBOARD_LEAVES_MS = 300;

phoneFlow('a user signs in, and the assistant streams its answer', { path: '/' }, async ({ hand }) => {
  await hand.type('input-mobile', '09121110001');
  await hand.type('input-password', '123456');
  await hand.press('btn-login');
  await hand.press('tab-assistant');
  await hand.type('input-assistant-question', 'راهنما');
  await hand.press('btn-assistant-send');
  await hand.reads('assistant-message-assistant-2', 'انبار را انتخاب کنید');
});

phoneFlow(
  'a typed price replaces the old one, and is sent when back closes the keyboard, but not when another app does',
  { path: `/create-invoice/${sampleId('order', 9_001)}`, as: 'seller' },
  async ({ hand, phone, platform }) => {
    await hand.type(/^input-line-price-/, '18500000');
    // Hides the keyboard without a blur event, so the field keeps its focus.
    phone.setInFront(false);
    await pause(KEYBOARD_LEAVES_MS);
    phone.setInFront(true);
    // The pause comes first because an empty list right after the switch would prove nothing: a
    // change could still be on its way.
    assert.deepEqual(await platform.bodies(CHANGE_LINE), []);
    // The switch has closed the keyboard. It must be open again, or going back would leave the
    // screen instead.
    await hand.press(/^input-line-price-/);
    await hand.goBack();
    // Six times the typed price: 6 × 18,500,000 = 111,000,000.
    await hand.reads(/^sale-line-/, '۱۱۱,۰۰۰,۰۰۰');
  },
);

phoneFlow(
  'digits can be typed at the beginning of a price',
  { path: `/create-invoice/${sampleId('order', 9_001)}`, as: 'seller' },
  async ({ hand, phone }) => {
    await hand.type(/^input-line-price-/, '345678');
    // Typing has left the cursor behind the last digit. From 0, "95" goes in front of "345678",
    // which gives 95345678.
    phone.keyboard.moveCursor(0);
    await hand.type(/^input-line-price-/, '95');
    await hand.reads(/^input-line-price-/, '۹۵٬۳۴۵٬۶۷۸');
  },
);

phoneFlow(
  'with the keyboard open, one tap picks a buyer in a sheet, and one on empty space closes the keyboard',
  { path: '/create-invoice/new', as: 'seller' },
  async ({ hand, phone }) => {
    await hand.press('select-new-sale-buyer');
    await hand.type('input-buyer-search', 'ا');
    await hand.press('sheet-buyer-search');
    assert.equal(phone.keyboard.isOpen, false);
    await hand.type('input-buyer-search', 'ح');
    // Only the second search finds this buyer: one of the first could disappear during the tap.
    await hand.press(`buyer-option-${sampleId('customer', 1_029)}`);
    await hand.reads('new-sale-buyer-summary', 'کد تفصیلی');
  },
);

phoneFlow(
  'a link to another transfer closes the sheet of the first one',
  { path: `/warehouse/transfer/${sampleId('other', 102)}`, as: 'seller' },
  async ({ hand, phone }) => {
    await hand.press('btn-transfer-delete');
    // The sheet is still open here. If it stayed, `viewsInReach` would return its views alone,
    // without the summary behind it.
    phone.openLink(`/warehouse/transfer/${sampleId('other', 101)}`);
    await hand.reads('transfer-summary', '۱۰۱');
  },
);

phoneFlow(
  'a basket searches its own seller’s goods, even if the link names another seller',
  { path: `/basket/${sampleId('order', 20_001)}?kind=goods&storeId=another&storeName=another`, as: 'buyer' },
  async ({ hand, platform }) => {
    await hand.press('btn-basket-quick');
    await hand.type('input-quick-search', 'روغن');
    await hand.press(/^quick-item-/);
    const searches = await platform.bodies('POST /api/inv/msbiomsbi');
    // A search that took its seller from the link would carry "another" here.
    assert.ok(searches.every(({ ownerNetworkId }) => ownerNetworkId !== 'another'));
  },
);

phoneFlow(
  'the error of a refused allocation shows above its sheet',
  { path: `/create-invoice/${sampleId('order', 9_001)}`, as: 'seller' },
  async ({ hand, platform }) => {
    // The refusal must be in place before the taps that send the call. It does not fail the flow
    // by itself, since `phoneFlow` checks only the errors that the app reports.
    await platform.refuse('POST /api/sal/assignment', 422, 'انبار بسته است.');
    await hand.press(/^btn-line-allocate-/);
    await hand.press(/^stepper-.*-minus$/);
    await hand.reads('toast-host', 'انبار بسته است.');
  },
);
