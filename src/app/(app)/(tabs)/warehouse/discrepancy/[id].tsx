export { DiscrepancyDetailScreen as default } from '@/features/warehouse/stock/discrepancies/detail/DiscrepancyDetailScreen';
