export { BuyerInfoScreen as default } from '@/features/customers/buyers/BuyerInfoScreen';
