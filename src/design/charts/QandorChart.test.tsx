/*
 * Checks the charts through what they show and speak, with the drawing replaced by a mock that
 * records its props. The tests play the engine's part themselves: they send a layout event, then
 * call the recorded touch callback.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '../theme/ThemeProvider';
import type { ChartDrawingProps } from './ChartDrawing';
import { DonutChart } from './DonutChart';
import { prepareSlices } from './donutSlices';
import { LineChart } from './LineChart';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
const mockDrawing = jest.fn((_: ChartDrawingProps) => null);

jest.mock('./LazyChartDrawing', () => ({
  LazyChartDrawing: (props: ChartDrawingProps) => mockDrawing(props),
}));

const format = (value: number) => `${value} ریال`;

function trend(labels: string[]) {
  // The second month has no value, so four labels give 100, null, 300 and 400.
  const values = labels.map((_, month) => (month === 1 ? null : (month + 1) * 100));
  return (
    <ThemeProvider brand="korvanta">
      <LineChart labels={labels} series={[{ id: 'sale', name: 'فروش', values }]} formatValue={format} />
    </ThemeProvider>
  );
}

/**
 * The test renderer measures nothing, so the drawing appears only after this event.
 */
function layOut(width: number) {
  fireEvent(screen.getByRole('image'), 'layout', { nativeEvent: { layout: { width, height: 200 } } });
}

it('shows the touched month, or the last one if that is gone', () => {
  const { rerender } = render(trend(['فروردین', 'اردیبهشت', 'خرداد', 'تیر']));
  expect(screen.getByText('تیر')).toBeTruthy();
  expect(mockDrawing).not.toHaveBeenCalled();

  // The fraction shows that the width is rounded before it reaches the drawing.
  layOut(340.4);
  const drawing = mockDrawing.mock.lastCall?.[0];
  expect(drawing).toMatchObject({ width: 340, height: 200 });
  act(() => drawing?.onTouchRow(1));
  expect(screen.getByText('اردیبهشت')).toBeTruthy();
  expect(screen.getByText('—')).toBeTruthy();
  // Only the header changes; the chart isn't drawn again.
  expect(mockDrawing.mock.lastCall?.[0].option).toBe(drawing?.option);

  // Row 2 exists among four months but not among two, so the header falls back to row 1.
  act(() => drawing?.onTouchRow(2));
  rerender(trend(['مهر', 'آبان']));
  expect(screen.getByText('آبان')).toBeTruthy();
});

it('joins the smallest slices, and tells screen readers all shares', () => {
  // The zero is dropped, and 10, 5 and 5 are joined into a last slice of 20.
  const slices = [5, 50, 0, 40, 30, 20, 10, 5].map((value, i) => ({ key: `k${i}`, label: `L${i}`, value }));
  expect(prepareSlices(slices).map(({ label, value }) => [label, value])).toEqual([
    ['L1', 50],
    ['L3', 40],
    ['L4', 30],
    ['L5', 20],
    ['سایر', 20],
  ]);
  render(
    <ThemeProvider brand="korvanta">
      <DonutChart slices={slices} formatValue={format} />
    </ThemeProvider>,
  );
  expect(screen.getByLabelText('L5، 20 ریال، 13 درصد')).toBeTruthy();
  expect(screen.getByRole('image')).toHaveProp(
    'accessibilityLabel',
    'L1 50 ریال؛ L3 40 ریال؛ L4 30 ریال؛ L5 20 ریال؛ سایر 20 ریال',
  );
});
