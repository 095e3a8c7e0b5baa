export { BasketListScreen as default } from '@/features/baskets/list/BasketListScreen';
