export { ServiceInvoiceScreen as default } from '@/features/sale/invoice/ServiceInvoiceScreen';
