/*
 * Lets the user edit the sale price, the display policy and, for goods, the pack fields. The
 * form's state lives in one hook, and all the inputs report back through its `edit`. The price
 * text is parsed again at every render, so the amount in words, the impact and the loss warning
 * follow the typing. The button and the keyboard's submit key run the same `save`.
 */
import { parsePrice } from '@/core/format/numberInput';
import type { ItemKind } from '@/core/server/itemKinds';
import { AppButton, AppText, Card, InlineMessage } from '@/design';

import type { ProductRow } from '../rules';
import { amountInWords } from './amountInWords';
import { CurrentPricePanel } from './CurrentPricePanel';
import { DisplayPriceChoice } from './DisplayPriceChoice';
import { ImpactPanel } from './ImpactPanel';
import { PackFields } from './PackFields';
import { lossWarning } from './rules';
import { SalePriceField } from './SalePriceField';
import { usePricingForm } from './usePricingForm';

interface PricingFormCardProps {
  row: ProductRow;
  kind: ItemKind;
  onSaved: () => void;
}

export function PricingFormCard({ row, kind, onSaved }: PricingFormCardProps) {
  const { form, errors, isUnchanged, isSaving, failure, edit, save } = usePricingForm(row, kind, onSaved);
  // Null hides the words and the impact. A price of 0 isn't null, so it still shows both.
  const { value: price } = parsePrice(form.salePrice);
  // Looks at the average purchase price only, not at the last one. The warning doesn't disable the
  // save button.
  const loss = lossWarning(price, row.averagePrice?.prc);

  return (
    <Card testID="card-pricing-form">
      <CurrentPricePanel row={row} />
      <SalePriceField
        value={form.salePrice}
        error={errors.salePrice}
        onChange={text => edit('salePrice', text)}
        onSubmit={save}
      />
      {price !== null && (
        <>
          <AppText variant="caption" tone="secondary">
            {amountInWords(price)}
          </AppText>
          <ImpactPanel price={price} row={row} />
        </>
      )}
      {loss && <InlineMessage testID="pricing-loss-warning" tone="warning" text={loss} />}
      <DisplayPriceChoice
        value={form.displayPrice}
        hasPolicy={row.showPrice != null}
        onChange={id => edit('displayPrice', id)}
      />
      {kind === 'goods' && <PackFields form={form} errors={errors} onChange={edit} />}
      {isUnchanged && <InlineMessage text="تغییری برای ثبت وجود ندارد." />}
      {!!failure && <InlineMessage testID="pricing-error" tone="danger" text={failure} />}
      <AppButton testID="btn-save-pricing" title="ثبت تغییرات" loading={isSaving} onPress={save} />
    </Card>
  );
}
