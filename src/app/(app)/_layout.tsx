export { AppLayout as default } from '@/features/shell/frame/AppLayout';
