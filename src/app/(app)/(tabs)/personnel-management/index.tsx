export { PersonnelListScreen as default } from '@/features/personnel/list/PersonnelListScreen';
