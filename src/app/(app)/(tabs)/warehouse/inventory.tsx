export { InventoryReportScreen as default } from '@/features/warehouse/stock/inventory/InventoryReportScreen';
