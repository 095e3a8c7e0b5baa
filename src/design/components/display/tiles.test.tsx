/*
 * Checks the name that a screen reader gets for a summary tile, and which figures of a ranked list
 * act as buttons.
 */
import { render, screen } from '@testing-library/react-native';

import { amountViewOf } from '@/core/format/rial';

import { TestProviders } from '../../testProviders';
import { RankedList } from './RankedList';
import { SummaryTile } from './SummaryTile';

// The dash in `value` must not turn up in the name, because `money` replaces it. The amount of
// 2,500,000,000 is spoken as 2.5 with its unit.
test('the spoken name of a tile has the amount with its own unit', () => {
  render(
    <SummaryTile
      testID="debt"
      label="بدهی"
      icon="wallet"
      value="—"
      money={amountViewOf(2_500_000_000)}
      note="۴ فاکتور"
    />,
    { wrapper: TestProviders },
  );
  expect(screen.getByTestId('debt')).toHaveAccessibleName('بدهی، ۲٫۵، میلیارد ریال، ۴ فاکتور');
});

test('only a figure with a full amount can be tapped', () => {
  render(
    <RankedList
      rows={[
        { key: 'a', title: 'نور', value: '۲٫۵', valueFull: '۲٬۵۰۰٬۰۰۰٬۰۰۰' },
        { key: 'b', title: 'آفتاب', value: '۳' },
      ]}
    />,
    { wrapper: TestProviders },
  );
  // Comparing the whole list of buttons also proves that row `b` adds none.
  expect(screen.getAllByRole('button')).toEqual([screen.getByTestId('ranked-value-a')]);
});
