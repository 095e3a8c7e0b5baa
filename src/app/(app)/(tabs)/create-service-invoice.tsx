export { ServiceSaleScreen as default } from '@/features/sale/list/ServiceSaleScreen';
