/*
 * Lets the buyer pick a seller from a searchable list in a bottom sheet. Until there is a list,
 * the sheet shows the node that the caller passes instead. It keeps no state: the choice leaves
 * through a callback, and the sheet stays open until the caller changes `visible`.
 */
import type { ReactNode } from 'react';

import { BottomSheet } from '@/design';
import { type Choice, SingleChoice } from '@/patterns';

interface SellerSheetProps {
  visible: boolean;
  /** Undefined until the sellers have been read. */
  sellers: Choice[] | undefined;
  /** Shown until then. */
  noAnswer: ReactNode;
  sellerId: string | null;
  /**
   * Gets only non-empty ids, because an empty choice is dropped first.
   */
  onChoose: (sellerId: string) => void;
  onClose: () => void;
}

export function SellerSheet({ visible, sellers, noAnswer, sellerId, onChoose, onClose }: SellerSheetProps) {
  return (
    <BottomSheet visible={visible} title="انتخاب فروشنده" onClose={onClose} testID="sheet-catalog-seller">
      {!sellers ? (
        noAnswer
      ) : (
        <SingleChoice
          options={sellers}
          value={sellerId}
          // The buyer can choose another seller, but not none.
          onChange={chosen => chosen && onChoose(chosen)}
          searchPlaceholder="جستجوی فروشنده"
          listTitle="فروشنده‌ها"
          emptyText="فروشنده‌ای پیدا نشد."
          testID="catalog-seller-list"
        />
      )}
    </BottomSheet>
  );
}
