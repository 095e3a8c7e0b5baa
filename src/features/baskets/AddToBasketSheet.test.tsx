import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { ApiError } from '@/core/server/apiError';
import { createQueryClient } from '@/core/server/queryClient';
import { TestProviders } from '@/design/testProviders';
import { SHEET_LEAVES_MS } from '@/patterns';

import { AddToBasketSheet } from './AddToBasketSheet';
import type { BasketRow } from './rules';
import * as service from './service';

jest.mock('@/core/session/SessionProvider', () => ({ useSession: () => ({ profile: { shopId: 'shop' } }) }));
jest.mock('./service');

const basket = (orderHeaderId: string, storeId = 'seller'): BasketRow => ({ orderHeaderId, storeId });
const server = jest.mocked(service);

const queryClient = createQueryClient();

/** The quantity of the item in each basket. An earlier line has the same item, but the later one counts. */
const HELD: Record<string, number> = { first: 3, second: 8 };

async function openSheet(...drafts: BasketRow[]) {
  server.fetchBaskets.mockResolvedValue(drafts);
  server.fetchAllBasketLines.mockImplementation(async id => ({
    header: {},
    lines: HELD[id]
      ? [
          { orderDetailId: 'earlier line', msbiId: 'item', qty: 1 },
          { orderDetailId: `${id} line`, msbiId: 'item', qty: HELD[id] },
        ]
      : [],
    totalRecords: 1,
  }));
  const onClose = jest.fn();
  render(
    <QueryClientProvider client={queryClient}>
      <AddToBasketSheet
        visible
        kind="goods"
        ownerNetworkId="seller"
        storeName="فروشنده"
        item={{ title: 'لنت', marketSourceBaseItemId: 'item', mrq: 2 }}
        onClose={onClose}
      />
    </QueryClientProvider>,
    { wrapper: TestProviders },
  );
  await settle(SHEET_LEAVES_MS);
  return { onClose };
}

const settle = (ms = 20) => act(() => new Promise(resolve => setTimeout(resolve, ms)));
const shownQty = () => screen.getByTestId('add-to-basket-qty-input').props.value;

async function press(testID: string) {
  fireEvent.press(screen.getByTestId(testID));
  await settle();
}

beforeEach(() => {
  jest.resetAllMocks();
  for (const change of [server.addBasket, server.addGalleryItem, server.updateLineQty, server.deleteLine]) {
    change.mockResolvedValue();
  }
});
afterEach(() => queryClient.clear());

test('the buyer picks one of several baskets, and each shows its own quantity', async () => {
  const { onClose } = await openSheet(basket('first'), basket('other', 'other seller'), basket('second'));
  expect(shownQty()).toBe('۲');
  expect(screen.getByTestId('btn-add-to-basket-save')).toBeDisabled();

  await press('add-to-basket-option-first');
  expect(shownQty()).toBe('۳');
  await press('add-to-basket-qty-plus');
  await press('add-to-basket-option-second');
  expect(shownQty()).toBe('۸');

  await press('add-to-basket-qty-minus');
  await press('btn-add-to-basket-save');
  expect(server.updateLineQty.mock.calls).toEqual([['second line', 7]]);
  await waitFor(() => expect(onClose).toHaveBeenCalled());
});

test('the only basket is chosen, and zero removes the item from it, once for a double tap', async () => {
  await openSheet(basket('first'));
  fireEvent.changeText(screen.getByTestId('add-to-basket-qty-input'), '');
  act(() => {
    fireEvent.press(screen.getByTestId('btn-add-to-basket-save'));
    fireEvent.press(screen.getByTestId('btn-add-to-basket-save'));
  });
  await settle();
  expect(server.deleteLine.mock.calls).toEqual([['first', 'first line']]);
});

test('a basket made for an item that was then refused is used at the next try', async () => {
  const { onClose } = await openSheet(basket('other', 'other seller'));
  server.addBasket.mockImplementation(async () => {
    server.fetchBaskets.mockResolvedValue([basket('other', 'other seller'), basket('new')]);
  });
  server.addGalleryItem.mockRejectedValueOnce(new Error('refused'));
  fireEvent.changeText(screen.getByTestId('add-to-basket-qty-input'), '۱۲');
  await press('btn-add-to-basket-save');
  expect(screen.getByTestId('add-to-basket-error')).toBeOnTheScreen();

  await press('btn-add-to-basket-save');
  expect(server.addBasket).toHaveBeenCalledTimes(1);
  expect(server.addGalleryItem).toHaveBeenLastCalledWith(
    expect.objectContaining({ orderHeaderId: 'new', marketSourceBaseItemId: 'item', qty: 12 }),
  );
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
});

test('an item whose adding got no answer is not added twice', async () => {
  const { onClose } = await openSheet(basket('empty'));
  server.addGalleryItem.mockImplementationOnce(async () => {
    server.fetchAllBasketLines.mockRejectedValue(new Error('no network'));
    throw new ApiError('network', 'شبکه قطع است.');
  });
  await press('btn-add-to-basket-save');
  expect(screen.getByTestId('add-to-basket-error')).toBeOnTheScreen();

  // The item had been added all the same.
  server.fetchAllBasketLines.mockResolvedValue({
    header: {},
    lines: [{ orderDetailId: 'added line', msbiId: 'item', qty: 2 }],
    totalRecords: 1,
  });
  await press('btn-add-to-basket-save');
  expect(server.addGalleryItem).toHaveBeenCalledTimes(1);
  expect(server.updateLineQty).not.toHaveBeenCalled();
  await waitFor(() => expect(onClose).toHaveBeenCalled());
});
