export { SearchChecksScreen as default } from '@/features/cheques/search/SearchChecksScreen';
