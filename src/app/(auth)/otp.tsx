export { OtpScreen as default } from '@/features/shell/signIn/OtpScreen';
