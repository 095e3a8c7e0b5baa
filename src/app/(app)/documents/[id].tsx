export { DocumentViewScreen as default } from '@/features/documents/view/DocumentViewScreen';
