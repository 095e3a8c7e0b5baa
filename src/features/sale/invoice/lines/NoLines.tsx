/*
 * Stands in for the list of an invoice without lines. How to add one is explained only if the
 * invoice can be edited.
 */
import { EmptyState } from '@/design';

import { useSaleKind } from '../../SaleKindProvider';

export function NoLines({ isEditable }: { isEditable: boolean }) {
  const { noun, anyNoun } = useSaleKind();
  return (
    <EmptyState
      testID="sale-lines-empty"
      title={isEditable ? `هنوز ${anyNoun} افزوده نشده است.` : `${anyNoun} در این فاکتور نیست.`}
      description={isEditable ? `با «افزودن ${noun}» ${noun} را جست‌وجو و اضافه کنید.` : undefined}
    />
  );
}
