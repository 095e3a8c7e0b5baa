export { LoginScreen as default } from '@/features/shell/signIn/LoginScreen';
