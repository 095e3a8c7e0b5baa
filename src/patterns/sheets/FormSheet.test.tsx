/*
 * Counts the changes that reach one mock shared by a text field, a switch and a stepper while
 * their sheet is busy, idle and then closed, rerendering the same mounted tree.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { TextField, ToggleSwitch } from '@/design';
import { DOUBLE_TAP_MS } from '@/design/components/sheet/useSheetMotion';
import { TestProviders } from '@/design/testProviders';

import { QtyStepper } from '../controls/QtyStepper';
import { FormSheet } from './FormSheet';

test('fields accept no changes from the press until the sheet has gone, unless the sending fails', () => {
  const onChange = jest.fn();
  const form = ({ busy, visible }: { busy: boolean; visible: boolean }) => (
    <FormSheet
      visible={visible}
      change={{ isBusy: busy, isSending: busy, message: '' }}
      title="کالا"
      saveLabel="ثبت"
      onSave={jest.fn()}
      onClose={jest.fn()}
      testID="sheet"
      saveTestID="save"
      failureTestID="message"
    >
      <TextField label="عنوان" onChangeText={onChange} testID="title" />
      <ToggleSwitch value={false} onValueChange={onChange} accessibilityLabel="فعال" testID="switch" />
      <QtyStepper value={3} onChange={onChange} accessibilityLabel="تعداد" testID="qty" />
    </FormSheet>
  );
  function changesTaken(): number {
    // Starts each count from zero; otherwise the closed phase would still see the 4 calls of the
    // idle one.
    onChange.mockClear();
    fireEvent.changeText(screen.getByTestId('title'), 'لنت');
    fireEvent.press(screen.getByTestId('switch'));
    fireEvent.changeText(screen.getByTestId('qty-input'), '12');
    fireEvent.press(screen.getByTestId('qty-plus'));
    return onChange.mock.calls.length;
  }

  // Comes before the render, so that timers set while mounting are fake too.
  jest.useFakeTimers();
  render(form({ busy: true, visible: true }), { wrapper: TestProviders });
  act(() => jest.advanceTimersByTime(DOUBLE_TAP_MS));
  expect(changesTaken()).toBe(0);
  screen.rerender(form({ busy: false, visible: true }));
  // One call from each of the four events, so the earlier 0 isn't due to events that miss their
  // fields.
  expect(changesTaken()).toBe(4);
  screen.rerender(form({ busy: false, visible: false }));
  // No time has been advanced since closing, and getByTestId throws if a field is already
  // unmounted.
  expect(changesTaken()).toBe(0);
  jest.useRealTimers();
});
