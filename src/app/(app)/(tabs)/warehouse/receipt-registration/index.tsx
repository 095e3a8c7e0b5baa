export { ReceiptRegistrationScreen as default } from '@/features/warehouse/receipt/list/ReceiptRegistrationScreen';
