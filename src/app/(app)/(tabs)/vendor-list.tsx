export { VendorListScreen as default } from '@/features/customers/vendors/VendorListScreen';
