/*
 * Checks that a receipt's registration survives its card being unmounted. The test prepares a
 * receipt, loses the answer to the confirmation, hides and shows the card, and expects the doubt
 * to be still there. Then it prepares again, confirms successfully and expects the finished result
 * after another remount. The service is mocked, and fake timers control how long after a change a
 * button is pressed.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ApiError } from '@/core/server/apiError';
import { createQueryClient } from '@/core/server/queryClient';
import { ThemeProvider } from '@/design';

import { decideAction, prepareReceipt } from '../service';
import { RegistrationKeeper } from './KeptRegistrations';
import { ReceiptPrepare } from './ReceiptPrepare';

jest.mock('../service');
jest.mock('expo-router', () => ({ useRouter: () => ({}), useNavigation: () => ({ isFocused: () => true }) }));

const receipt = {
  index: 2,
  fields: { rrn: { value: '7' }, paid_at: { value: '1404/05/12' }, amount_rial: { value: 5 } },
};
const queryClient = createQueryClient();

/**
 * The keeper stays mounted while `isInView` takes only the card away; its state is what the test
 * relies on.
 */
function conversation(isInView: boolean) {
  return (
    <QueryClientProvider client={queryClient}>
      <ThemeProvider brand="korvanta">
        <RegistrationKeeper>
          {isInView && (
            <ReceiptPrepare receipt={receipt} attachmentId="photo" getSessionId={() => 's'} testID="r" />
          )}
        </RegistrationKeeper>
      </ThemeProvider>
    </QueryClientProvider>
  );
}

/**
 * Waits 600 ms by default because buttons that have just appeared ignore presses at first. The
 * zero advance afterwards lets the mocked promises settle.
 */
async function press(testID: string, afterMs = 600) {
  await act(() => jest.advanceTimersByTimeAsync(afterMs));
  fireEvent.press(screen.getByTestId(testID));
  await act(() => jest.advanceTimersByTimeAsync(0));
}

test('after scrolling away and back, a lost registration is still in doubt, and a finished one is finished', async () => {
  jest.useFakeTimers();
  jest.mocked(prepareReceipt).mockImplementation(async () => ({
    confirmation_required: true,
    action_id: 'a',
    preview: { kind: 'receipt', title: '' },
  }));
  render(conversation(true));
  await press('r-prepare');
  // The photo's second receipt: `receiptIndex` counts from 0.
  expect(jest.mocked(prepareReceipt).mock.lastCall?.[0]).toMatchObject({
    attachmentId: 'photo',
    receiptIndex: 1,
  });
  // The second tap of a double tap.
  await press('r-card-confirm', 200);
  // 200 ms after the card appeared is too soon, so the press didn't count.
  expect(decideAction).not.toHaveBeenCalled();

  jest.mocked(decideAction).mockRejectedValueOnce(new ApiError('network', 'قطع'));
  await press('r-card-confirm');
  screen.rerender(conversation(false));
  screen.rerender(conversation(true));
  await press('r-edit');
  expect(screen.getByTestId('r-doubt')).toBeTruthy();

  await press('r-prepare');
  jest.mocked(decideAction).mockResolvedValueOnce({ status: 'done', receipt_no: '12' });
  await press('r-card-confirm');
  screen.rerender(conversation(false));
  screen.rerender(conversation(true));
  expect(screen.getByText(/12/)).toBeTruthy();
  expect(screen.queryByTestId('r-card-confirm')).toBeNull();
  expect(screen.queryByTestId('r-edit')).toBeNull();
});
