export { SupportTicketDetailScreen as default } from '@/features/support/detail/SupportTicketDetailScreen';
