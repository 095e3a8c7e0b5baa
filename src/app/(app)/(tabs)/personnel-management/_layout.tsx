export { TabStack as default } from '@/patterns';
