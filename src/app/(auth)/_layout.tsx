export { SignInStack as default } from '@/features/shell/signIn/SignInStack';
