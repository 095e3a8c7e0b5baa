export { BasketDetailScreen as default } from '@/features/baskets/detail/BasketDetailScreen';
