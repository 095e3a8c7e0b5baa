import {
  createMockUploadAdapter,
  keepPreviewUrl,
  useFileUpload,
  type FileEntry,
  type FileUploadControls,
  type FileUploadOptions,
} from '@qandor/upload';
import { useState } from 'react';

import type { AttachmentPart } from '../records';

export type ConversationAttachmentsOptions = Partial<
  Pick<FileUploadOptions, 'adapter' | 'accept' | 'maxSize' | 'maxFiles'>
>;

export interface ConversationAttachments {
  pendingAttachments: FileUploadControls['files'];
  addFiles: FileUploadControls['addFiles'];
  removeAttachment: FileUploadControls['removeFile'];
  clearAttachments: FileUploadControls['clear'];
  isUploading: boolean;
}

/** Files on their way into a message; without an adapter their upload is only played. */
export function useConversationAttachments({
  adapter,
  ...limits
}: ConversationAttachmentsOptions = {}): ConversationAttachments {
  const [mockAdapter] = useState(() => createMockUploadAdapter({ durationMs: 200 }));
  const upload = useFileUpload({ ...limits, adapter: adapter ?? mockAdapter });
  return {
    pendingAttachments: upload.files,
    addFiles: upload.addFiles,
    removeAttachment: upload.removeFile,
    clearAttachments: upload.clear,
    isUploading: upload.isUploading,
  };
}

/** The part that shows an uploaded file in a message; for a missing address its preview stands in, and outlives the list. */
export function attachmentPartFromFileEntry({ id, file, result, previewUrl }: FileEntry): AttachmentPart {
  const url = result?.url ?? keepPreviewUrl(previewUrl);
  return {
    type: 'attachment',
    attachmentId: id,
    fileName: file.name,
    mimeType: file.type,
    sizeBytes: file.size,
    ...(url !== undefined && { url }),
  };
}
