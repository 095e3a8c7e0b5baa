/*
 * Shows amounts in their various renderings and lets one button switch between compact and exact.
 * The switch works through AmountDisplayContext, which wraps the whole Screen, so no component
 * needs a prop for it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { amountViewOf } from '@/core/format/rial';
import { AppButton } from '@/design/components/buttons/AppButton';
import { Card } from '@/design/components/frame/Card';
import { Screen } from '@/design/components/frame/Screen';
import { AmountDisplayContext } from '@/design/components/money/amountDisplay';
import { AmountValue } from '@/design/components/money/AmountValue';
import { Money } from '@/design/components/money/Money';

/**
 * Covers a negative, a very large and an absent amount. The largest is still below
 * Number.MAX_SAFE_INTEGER, about 9.007 × 10^15, so it is held exactly. String(amount) is the key,
 * which turns undefined into "undefined" and requires distinct entries.
 */
const AMOUNTS = [1_500_000, 500_000, -12_345_678_901, 4_820_000_000_000_000, undefined];
/**
 * Computed once when the module loads, so the button does not change these views. Null results are
 * dropped because the cards read total.full for their keys.
 */
const TOTALS = [123_456_789, 99_999_999].map(amountViewOf).filter(view => view !== null);

export default function MoneyPage() {
  // The button's title names the mode that a press leads to: while this is false, the page is
  // compact and the title offers the full form.
  const [exact, setExact] = useState(false);
  return (
    <AmountDisplayContext value={exact ? 'exact' : 'compact'}>
      <Screen>
        <AppButton
          title={exact ? 'خلاصه نشان بده' : 'کامل نشان بده'}
          onPress={() => setExact(!exact)}
          testID="btn-mode"
        />
        <Card title="Money">
          {AMOUNTS.map(amount => (
            <Money key={String(amount)} amount={amount} unit="ریال" testID={`money-${amount}`} />
          ))}
        </Card>
        <Card title="review">
          <Money amount={1_500_000} unit="ریال" kind="review" variant="heading2" />
        </Card>
        <Card title="AmountValue">
          {TOTALS.map(total => (
            <AmountValue key={total.full} {...total} variant="heading3" />
          ))}
        </Card>
        <View style={{ flexDirection: 'row', gap: 12 }}>
          {TOTALS.map(total => (
            <View key={total.full} style={{ flex: 1 }}>
              <Card title="نیم‌عرض">
                <AmountValue {...total} variant="heading3" testID={`half-${total.value}`} />
              </Card>
            </View>
          ))}
        </View>
      </Screen>
    </AmountDisplayContext>
  );
}
