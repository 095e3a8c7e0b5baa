import { originOf } from '@/core/server/address';

import type { ScannedDocument } from '../payloads';

export function documentPanelPath({ can_navigate, page_path, document_id }: ScannedDocument): string | null {
  if (can_navigate !== true || !page_path) return null;
  if (!document_id) return page_path;
  return `${page_path}${page_path.includes('?') ? '&' : '?'}referenceId=${encodeURIComponent(document_id)}`;
}

/** Also null for a path such as "@elsewhere" or ".elsewhere", which would lead to another host. */
export function panelUrl(root: string, path: string | null): string | null {
  const origin = originOf(root);
  if (!origin || !path) return null;
  const address = root.replace(/\/+$/, '') + path;
  return originOf(address) === origin ? address : null;
}
