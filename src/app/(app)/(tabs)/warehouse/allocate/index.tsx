export { AllocateListScreen as default } from '@/features/warehouse/stock/locations/list/AllocateListScreen';
