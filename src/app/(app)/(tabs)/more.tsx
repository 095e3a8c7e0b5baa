export { MoreScreen as default } from '@/features/shell/more/MoreScreen';
