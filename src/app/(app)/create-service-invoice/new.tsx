export { NewServiceSaleScreen as default } from '@/features/sale/newSale/NewServiceSaleScreen';
