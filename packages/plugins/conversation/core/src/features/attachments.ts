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

/** The files for the next message. Without an adapter, their upload is only simulated. */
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

/** An uploaded file as a part of a message. If it has no address, its preview is used, and never revoked. */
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
