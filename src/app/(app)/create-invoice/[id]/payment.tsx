export { SalePaymentScreen as default } from '@/features/sale/payment/screen/SalePaymentScreen';
