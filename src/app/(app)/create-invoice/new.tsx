export { NewSaleScreen as default } from '@/features/sale/newSale/NewSaleScreen';
