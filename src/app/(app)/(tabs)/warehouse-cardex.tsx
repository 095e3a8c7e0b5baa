export { CardexScreen as default } from '@/features/warehouse/stock/cardex/CardexScreen';
