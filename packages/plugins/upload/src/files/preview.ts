import type { UploadFile } from '../entries/fileEntry';

export type PreviewKind = 'image' | 'video' | 'audio' | 'pdf' | 'office' | 'generic';

const PREVIEWABLE_KINDS: readonly PreviewKind[] = ['image', 'video', 'audio', 'pdf'];
const OFFICE_EXTENSIONS = ['.doc', '.docx', '.xls', '.xlsx', '.ppt', '.pptx', '.odt', '.ods', '.odp'];

export function classifyPreviewKind(file: UploadFile): PreviewKind {
  const type = (file.type ?? '').toLowerCase();
  if (type.startsWith('image/')) return 'image';
  if (type.startsWith('video/')) return 'video';
  if (type.startsWith('audio/')) return 'audio';

  const name = file.name.toLowerCase();
  if (type === 'application/pdf' || name.endsWith('.pdf')) return 'pdf';
  return OFFICE_EXTENSIONS.some(extension => name.endsWith(extension)) ? 'office' : 'generic';
}

/** An address that shows a local file; undefined if it can't be shown. The caller has to revoke it. */
export function createPreviewUrl(file: UploadFile): string | undefined {
  if (!PREVIEWABLE_KINDS.includes(classifyPreviewKind(file))) return undefined;
  return file.uri ?? URL.createObjectURL(file as File);
}

const keptUrls = new Set<string>();

/** For a preview that is still shown after its entry was removed, as in a sent message: it is never revoked. */
export function keepPreviewUrl(url: string | undefined): string | undefined {
  if (url) keptUrls.add(url);
  return url;
}

export function revokePreviewUrl(url: string | undefined): void {
  if (url && !keptUrls.has(url)) URL.revokeObjectURL(url);
}
