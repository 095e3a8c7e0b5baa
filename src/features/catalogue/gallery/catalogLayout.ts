/*
 * Keeps one grid-or-list choice on the device and offers it as a hook in the style of `useState`.
 */
import { createDeviceChoice } from '@/core/device/deviceChoice';

export type CatalogLayout = 'grid' | 'list';

const layoutChoice = createDeviceChoice<CatalogLayout>('catalogLayout', {
  // Text other than 'grid' reads as 'list', so an unknown stored value can't get past the type.
  read: text => (text === 'grid' ? 'grid' : 'list'),
  write: layout => layout,
});

/** One choice for all catalogues, stored on the device. */
export function useCatalogLayout(): [layout: CatalogLayout, setLayout: (layout: CatalogLayout) => void] {
  return [layoutChoice.useValue(), layout => void layoutChoice.set(layout)];
}
