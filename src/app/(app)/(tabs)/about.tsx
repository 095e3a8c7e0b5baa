export { AboutScreen as default } from '@/features/shell/about/AboutScreen';
