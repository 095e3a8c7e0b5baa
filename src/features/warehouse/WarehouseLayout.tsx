export { TabStack as WarehouseLayout } from '@/patterns';
