export { MyCommissionScreen as default } from '@/features/commission/overview/MyCommissionScreen';
