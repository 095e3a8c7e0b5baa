export { CustomerCardDetailScreen as default } from '@/features/counterparties/card/CustomerCardDetailScreen';
