export { WarehouseMembersScreen as default } from '@/features/warehouse/stock/members/list/WarehouseMembersScreen';
