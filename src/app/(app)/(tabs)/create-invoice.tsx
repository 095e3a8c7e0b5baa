export { SaleScreen as default } from '@/features/sale/list/SaleScreen';
