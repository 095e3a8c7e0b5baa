/*
 * Renders the body of a proposal: a heading with badges, then receipt facts, seller blocks, total,
 * warnings and outcome, depending on what the preview carries. It holds no state; the caller
 * decides whether the proposal is superseded or faded. Fading reaches the heading and the seller
 * blocks, while the facts, total, warnings and outcome get no faded style.
 */
import { StyleSheet, View } from 'react-native';

import { isolateCode, withIsolatedCodes } from '@/core/format/digits';
import { rialText } from '@/core/format/money';
import { arrayOf } from '@/core/server/lists';
import { Badge, InlineMessage, useTheme } from '@/design';
import { Caption, FactRow, FactRows } from '@/patterns';

import { CardHeading } from '../parts/CardHeading';
import type { ActionPreview } from '../payloads';
import { StoreLines } from './StoreLines';

/**
 * A channel without an entry here still gets a badge, which shows its raw value.
 */
const CHANNEL_LABELS: Record<string, string> = { network: 'خرید از شبکه', external: 'خرید از منبع بیرونی' };

/**
 * The filter drops rows whose value is empty, null or false. The amount is compared with null and
 * formatted before that, so the filter tests the text and not the number: an amount of 0 isn't
 * dropped as falsy.
 */
function receiptFacts(preview: ActionPreview) {
  return [
    { label: 'مشتری', value: preview.counterparty },
    { label: 'حساب', value: withIsolatedCodes(preview.account ?? '') },
    { label: preview.number_label || 'شماره', value: isolateCode(preview.number) },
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
  const { space } = useTheme();
  const { kind, title, channel, total_rial, outcome } = preview;
  const fading = isFaded && styles.faded;

  return (
    <>
      <CardHeading icon="clipboard-check-outline" title={title} style={fading}>
        {isSuperseded && <Badge label="جایگزین شد" />}
        {kind === 'purchase_order' && !!channel && <Badge label={CHANNEL_LABELS[channel] ?? channel} />}
      </CardHeading>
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

const styles = StyleSheet.create({ faded: { opacity: 0.6 } });
