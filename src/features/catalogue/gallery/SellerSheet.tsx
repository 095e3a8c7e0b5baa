import { BottomSheet, SearchableChoiceList } from '@/design';

interface SellerSheetProps {
  sellers: { value: string; label: string }[];
  sellerId: string | null;
  onChoose: (sellerId: string) => void;
  onClose: () => void;
}

export function SellerSheet({ sellers, sellerId, onChoose, onClose }: SellerSheetProps) {
  return (
    <BottomSheet visible title="انتخاب فروشنده" onClose={onClose} testID="sheet-catalog-seller">
      <SearchableChoiceList
        mode="single"
        options={sellers}
        selected={sellerId ? [sellerId] : []}
        // A seller can be replaced, not taken away.
        onChange={([chosen]) => chosen && onChoose(chosen)}
        searchPlaceholder="جستجوی فروشنده"
        listTitle="فروشنده‌ها"
        emptyText="فروشنده‌ای پیدا نشد."
        testID="catalog-seller-list"
      />
    </BottomSheet>
  );
}
