export { PasswordScreen as default } from '@/features/shell/password/PasswordScreen';
