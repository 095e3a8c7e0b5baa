export { ReadyForCollectionScreen as default } from '@/features/warehouse/collection/list/ReadyForCollectionScreen';
