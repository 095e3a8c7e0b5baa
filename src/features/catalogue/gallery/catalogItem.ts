import type { GalleryItem } from '../rules';

/** What the card and the row of the catalogue are given alike. */
export interface CatalogItemProps {
  item: GalleryItem;
  /** The seller. */
  ownerNetworkId: string;
  /** How many lie in the drafts for this seller. */
  addedQty?: number;
  /** Whether this buyer may order from the seller. */
  canOrder?: boolean;
  onInfo: (item: GalleryItem) => void;
  onAdd: (item: GalleryItem) => void;
}
