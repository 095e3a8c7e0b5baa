/*
 * Combines a basket line with its entry in the seller's catalogue and hands the result to
 * `ProductInfoSheet`.
 */
import type { ItemKind } from '@/core/server/itemKinds';
import { ProductInfoSheet } from '@/features/catalogue/ProductInfoSheet';
import { useGallery } from '@/features/catalogue/queries';

import type { OrderLine } from '../rules';
import { itemOfLine } from './rules';

interface LineInfoSheetProps {
  visible: boolean;
  line: OrderLine;
  kind: ItemKind;
  /** The seller's id. */
  ownerNetworkId: string;
  onClose: () => void;
}

/** Shows the line's own data at once, and adds the data of the seller's catalogue when it has loaded. */
export function LineInfoSheet({ visible, line, kind, ownerNetworkId, onClose }: LineInfoSheetProps) {
  // Searches by part number with no other filter, so the answer can hold other items too.
  const { data } = useGallery({
    kind,
    ownerNetworkId,
    warehouseId: null,
    searchText: line.partNumber ?? '',
    sort: 'popular',
    groupIds: [],
    sourceIds: [],
    attributes: [],
    sellerItemsOnly: false,
    galleryOthersOnly: false,
  });
  // Looks through the first page for the item with the same id. The check that the id is present
  // matters: two missing ids would otherwise count as equal. Without a match, spreading `found`
  // adds nothing; with one, its fields replace those from `itemOfLine`.
  const found = data?.pages[0].list.find(
    ({ marketSourceBaseItemId }) => marketSourceBaseItemId && marketSourceBaseItemId === line.msbiId,
  );
  return (
    <ProductInfoSheet
      visible={visible}
      item={{ ...itemOfLine(line), ...found }}
      kind={kind}
      ownerNetworkId={ownerNetworkId}
      onClose={onClose}
    />
  );
}
