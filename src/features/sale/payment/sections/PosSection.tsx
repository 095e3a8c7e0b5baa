/*
 * Lists the card-terminal payments of one sale through PaymentList, and supplies the parts that
 * differ for this kind: a row's facts and the draft form. One terminal query serves both, so the
 * label in a saved row and the choices in the draft come from the same list.
 */
import { formatCode } from '@/core/format/money';
import { AppText } from '@/design';

import { usePosList } from '../queries';
import { type ListSectionProps, PaymentList } from './PaymentList';
import { PosDraft } from './PosDraft';

export function PosSection(section: ListSectionProps) {
  // While this list loads, or if a row's terminal isn't in it, the lookup in `factsOf` finds
  // nothing and that fact's value is undefined.
  const terminals = usePosList();
  return (
    <>
      {!terminals.isPending && !terminals.data?.length && (
        <AppText variant="caption" tone="muted">
          کارتخوانی به شما اختصاص داده نشده است.
        </AppText>
      )}
      <PaymentList
        {...section}
        type="pos"
        addTestID="btn-pos-add"
        factsOf={({ trackingNumber, posPaymentDetailId }) => [
          { label: 'شماره پیگیری', value: formatCode(trackingNumber) },
          {
            label: 'کارتخوان',
            value: terminals.data?.find(({ value }) => value === posPaymentDetailId)?.label,
          },
        ]}
        renderDraft={ends => (
          <PosDraft {...ends} target={section.target} remain={section.remain} terminals={terminals} />
        )}
      />
    </>
  );
}
