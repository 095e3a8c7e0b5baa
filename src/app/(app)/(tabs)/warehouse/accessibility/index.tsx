export { WarehouseAccessScreen as default } from '@/features/warehouse/stock/members/access/WarehouseAccessScreen';
