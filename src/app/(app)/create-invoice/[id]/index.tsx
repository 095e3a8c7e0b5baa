export { SaleInvoiceScreen as default } from '@/features/sale/invoice/SaleInvoiceScreen';
