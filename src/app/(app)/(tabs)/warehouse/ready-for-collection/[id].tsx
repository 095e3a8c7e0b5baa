export { CollectionDetailScreen as default } from '@/features/warehouse/collection/CollectionDetailScreen';
