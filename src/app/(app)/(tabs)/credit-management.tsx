export { CreditManagementScreen as default } from '@/features/credit/management/CreditManagementScreen';
