export { WarehouseLayout as default } from '@/features/warehouse/WarehouseLayout';
