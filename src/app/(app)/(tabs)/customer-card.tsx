export { CustomerCardListScreen as default } from '@/features/counterparties/list/CustomerCardListScreen';
