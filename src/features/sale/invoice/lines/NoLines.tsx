import type { Read } from '@/core/server/read';
import { EmptyState } from '@/design';
import { Answer } from '@/patterns';

import { useSaleKind } from '../../SaleKindProvider';

export function NoLines({ read, isEditable }: { read: Read<unknown>; isEditable: boolean }) {
  const { noun, anyNoun } = useSaleKind();
  return (
    <Answer
      read={read}
      heights={[120, 120]}
      failureText="دریافت اقلام انجام نشد."
      errorTestID="sale-lines-error"
      hasOwnWords
    >
      {() => (
        <EmptyState
          testID="sale-lines-empty"
          title={isEditable ? `هنوز ${anyNoun} افزوده نشده است.` : `${anyNoun} در این فاکتور نیست.`}
          description={isEditable ? `با «افزودن ${noun}» ${noun} را جست‌وجو و اضافه کنید.` : undefined}
        />
      )}
    </Answer>
  );
}
