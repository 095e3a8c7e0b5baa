export { SellerCatalogScreen as default } from '@/features/catalogue/gallery/SellerCatalogScreen';
