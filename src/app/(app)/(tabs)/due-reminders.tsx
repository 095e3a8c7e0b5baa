export { DueRemindersScreen as default } from '@/features/cheques/reminders/DueRemindersScreen';
