export { ServicePaymentScreen as default } from '@/features/sale/payment/screen/ServicePaymentScreen';
