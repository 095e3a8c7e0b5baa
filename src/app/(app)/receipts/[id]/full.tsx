export { ReceiptFullScreen as default } from '@/features/receipts/full/ReceiptFullScreen';
