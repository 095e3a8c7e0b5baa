/*
 * Puts a whole text into a five-digit input at once and checks the cleaned code that comes out,
 * and whether it counts as complete.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { TestProviders } from '../../testProviders';
import { OtpInput } from './OtpInput';

// In the last row, the space is dropped and the code equals the old value, so a finished code
// isn't reported as complete twice.
test.each([
  ['', '۱۲a۳', '123', false],
  ['', '٠١٢٣٤', '01234', true],
  ['1234', '12345', '12345', true],
  ['12345', '1234', '1234', false],
  ['12345', '12345 ', '12345', false],
])('from «%s», «%s» reports «%s»; complete: %s', (value, typed, code, completes) => {
  const onChange = jest.fn();
  const onComplete = jest.fn();
  render(<OtpInput length={5} value={value} onChange={onChange} onComplete={onComplete} testID="otp" />, {
    wrapper: TestProviders,
  });
  fireEvent.changeText(screen.getByTestId('otp'), typed);
  expect(onChange.mock.calls).toEqual([[code]]);
  expect(onComplete.mock.calls).toEqual(completes ? [[code]] : []);
});
