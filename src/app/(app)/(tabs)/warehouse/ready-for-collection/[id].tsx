export { CollectionDetailScreen as default } from '@/features/warehouse/collection/detail/CollectionDetailScreen';
