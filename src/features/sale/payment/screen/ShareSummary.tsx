/*
 * Shows a title with its amount and, below it, what is still unpaid. The sign of the remainder
 * alone picks the colours of the box and of the remainder text.
 */
import { View } from 'react-native';

import { rialText } from '@/core/format/money';
import { AppText, type Tone, toneColors, useTheme } from '@/design';

interface ShareSummaryProps {
  title: string;
  amount: number | null | undefined;
  remain: number;
}

/**
 * For example, 0 gives success, 500 gives warning, and -500 gives danger.
 */
function toneOf(remain: number): Tone {
  if (remain === 0) return 'success';
  return remain > 0 ? 'warning' : 'danger';
}

export function ShareSummary({ title, amount, remain }: ShareSummaryProps) {
  const theme = useTheme();
  const { fg, bg } = toneColors(theme, toneOf(remain));
  return (
    <View
      style={{
        gap: theme.space[1],
        padding: theme.space[3],
        borderRadius: theme.radius.lg,
        backgroundColor: bg,
      }}
    >
      <AppText variant="heading5">
        {title}: {rialText(amount)}
      </AppText>
      <AppText testID="payment-remainder" variant="label" style={{ color: fg }}>
        مبلغ باقیمانده: {rialText(remain)}
      </AppText>
    </View>
  );
}
