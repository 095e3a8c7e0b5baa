import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';

import { rialText } from '@/core/format/money';
import { arrayOf } from '@/core/server/lists';
import { AppText, Badge, InlineMessage, useTheme } from '@/design';
import { FactRow, FactRows, Row } from '@/patterns';

import { StoreLines } from './StoreLines';
import { Caption } from '../parts/Caption';
import type { ActionPreview } from '../payloads';

const CHANNEL_LABELS: Record<string, string> = { network: 'خرید از شبکه', external: 'خرید از منبع بیرونی' };

function receiptFacts(preview: ActionPreview) {
  return [
    { label: 'مشتری', value: preview.counterparty },
    { label: 'حساب', value: preview.account },
    { label: preview.number_label || 'شماره', value: preview.number },
    { label: 'تاریخ', value: preview.date },
    { label: 'مبلغ', value: preview.amount_rial != null && rialText(preview.amount_rial) },
    { label: 'شرح', value: preview.description },
  ].filter(({ value }) => value);
}

interface ProposalPreviewProps {
  preview: ActionPreview;
  isSuperseded: boolean;
  isFaded: boolean;
}

export function ProposalPreview({ preview, isSuperseded, isFaded }: ProposalPreviewProps) {
  const { color, iconSize, space } = useTheme();
  const { kind, title, channel, total_rial, outcome } = preview;
  const fading = isFaded && styles.faded;

  return (
    <>
      <Row canWrap style={fading}>
        <Row style={styles.title}>
          <Icon name="clipboard-check-outline" size={iconSize.md} color={color.accentDefault} />
          <AppText variant="heading5" style={styles.title}>
            {title}
          </AppText>
        </Row>
        {isSuperseded && <Badge label="جایگزین شد" />}
        {kind === 'purchase_order' && !!channel && <Badge label={CHANNEL_LABELS[channel] ?? channel} />}
      </Row>
      {kind === 'receipt' && <FactRows facts={receiptFacts(preview)} />}
      {arrayOf(preview.stores).map((store, place) => (
        <View key={place} style={[{ gap: space[1] }, fading]}>
          <StoreLines store={store} />
        </View>
      ))}
      {total_rial != null && <FactRow label="جمع کل" value={rialText(total_rial)} isMain isRuled />}
      {arrayOf(preview.warnings).map((warning, place) => (
        <InlineMessage key={place} tone="warning" text={warning} />
      ))}
      <Caption text={outcome} tone="secondary" />
    </>
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1 },
  faded: { opacity: 0.6 },
});
