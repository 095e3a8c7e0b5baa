export { ReleaseNotesScreen as default } from '@/features/shell/about/ReleaseNotesScreen';
