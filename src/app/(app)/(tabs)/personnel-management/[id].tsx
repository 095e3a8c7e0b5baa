export { PersonnelDetailScreen as default } from '@/features/personnel/record/PersonnelDetailScreen';
