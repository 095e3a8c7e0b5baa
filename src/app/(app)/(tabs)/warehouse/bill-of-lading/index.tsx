export { BillOfLadingScreen as default } from '@/features/warehouse/shipping/list/BillOfLadingScreen';
