import { render, screen } from '@testing-library/react-native';

import { amountViewOf } from '@/core/rial';

import { RankedList } from './RankedList';
import { SummaryTile } from './SummaryTile';
import { ThemeProvider } from '../../theme/ThemeProvider';

test('a tile speaks its amount with the unit of the amount', () => {
  render(
    <ThemeProvider brand="korvanta">
      <SummaryTile
        testID="debt"
        label="بدهی"
        icon="wallet"
        value="—"
        money={amountViewOf(2_500_000_000)}
        note="۴ فاکتور"
      />
    </ThemeProvider>,
  );
  expect(screen.getByTestId('debt')).toHaveAccessibleName('بدهی، ۲٫۵، میلیارد ریال، ۴ فاکتور');
});

test('only a figure with a full amount behind it can be tapped', () => {
  render(
    <ThemeProvider brand="korvanta">
      <RankedList
        rows={[
          { key: 'a', title: 'نور', value: '۲٫۵', valueFull: '۲٬۵۰۰٬۰۰۰٬۰۰۰' },
          { key: 'b', title: 'آفتاب', value: '۳' },
        ]}
      />
    </ThemeProvider>,
  );
  expect(screen.getAllByRole('button')).toEqual([screen.getByTestId('ranked-value-a')]);
});
