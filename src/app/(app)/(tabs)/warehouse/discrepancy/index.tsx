export { DiscrepancyListScreen as default } from '@/features/warehouse/stock/discrepancies/list/DiscrepancyListScreen';
