/*
 * Checks that the confirm button of a newly opened sheet ignores a press at first and accepts one
 * a little later.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { TestProviders } from '@/design/testProviders';

import { ReasonSheet } from './ReasonSheet';

test('the second half of a double tap confirms nothing', async () => {
  jest.useFakeTimers();
  const onConfirm = jest.fn();
  render(
    <ReasonSheet
      visible
      title="حذف حواله"
      message="حذف شود؟"
      confirmLabel="حذف"
      change={{ isBusy: false, isSending: false, message: '' }}
      onConfirm={onConfirm}
      onClose={() => {}}
      testID="sheet"
    />,
    { wrapper: TestProviders },
  );

  // A press 300 ms after the opening must still be ignored, while one at 600 ms must count. The
  // sheet's own delay has to end between the two.
  await act(() => jest.advanceTimersByTimeAsync(300));
  fireEvent.press(screen.getByTestId('sheet-confirm'));
  expect(onConfirm).not.toHaveBeenCalled();

  await act(() => jest.advanceTimersByTimeAsync(300));
  fireEvent.press(screen.getByTestId('sheet-confirm'));
  expect(onConfirm).toHaveBeenCalledTimes(1);
});
