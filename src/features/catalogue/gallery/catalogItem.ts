import type { GalleryItem } from '../rules';

/** The props that the catalogue's card and row share. */
export interface CatalogItemProps {
  item: GalleryItem;
  /** The seller's id. */
  ownerNetworkId: string;
  /** The item's quantity in the drafts for this seller. */
  addedQty?: number;
  /** Whether this buyer may order from the seller. */
  canOrder?: boolean;
  onInfo: (item: GalleryItem) => void;
  onAdd: (item: GalleryItem) => void;
}
