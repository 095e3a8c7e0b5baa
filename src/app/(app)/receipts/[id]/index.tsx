export { ReceiptDetailScreen as default } from '@/features/receipts/detail/ReceiptDetailScreen';
