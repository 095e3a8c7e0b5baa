import { BottomSheet } from '@/design';
import { type Choice, SingleChoice } from '@/features/baskets/SingleChoice';

interface SellerSheetProps {
  sellers: Choice[];
  sellerId: string | null;
  onChoose: (sellerId: string) => void;
  onClose: () => void;
}

export function SellerSheet({ sellers, sellerId, onChoose, onClose }: SellerSheetProps) {
  return (
    <BottomSheet visible title="انتخاب فروشنده" onClose={onClose} testID="sheet-catalog-seller">
      <SingleChoice
        options={sellers}
        value={sellerId}
        // A seller can be replaced, not taken away.
        onChange={chosen => chosen && onChoose(chosen)}
        searchPlaceholder="جستجوی فروشنده"
        listTitle="فروشنده‌ها"
        emptyText="فروشنده‌ای پیدا نشد."
        testID="catalog-seller-list"
      />
    </BottomSheet>
  );
}
