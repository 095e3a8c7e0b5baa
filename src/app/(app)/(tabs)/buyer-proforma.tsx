export { BuyerProformaScreen as default } from '@/features/proformas/BuyerProformaScreen';
