export { PermanentReceiptScreen as default } from '@/features/warehouse/receipt/detail/PermanentReceiptScreen';
