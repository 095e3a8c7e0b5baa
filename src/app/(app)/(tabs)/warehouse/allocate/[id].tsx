export { AllocateItemScreen as default } from '@/features/warehouse/stock/locations/item/AllocateItemScreen';
