/*
 * Tests the attachments hook together with the function that turns an entry into a message part.
 * The first test follows one file from adding through the simulated upload to its removal. The
 * second checks which preview addresses outlive a clearing.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { attachmentPartFromFileEntry, useConversationAttachments } from '../index';

it('takes files, uploads them without an adapter, and makes them parts of a message', async () => {
  const { result } = renderHook(() => useConversationAttachments());

  act(() => result.current.addFiles([new File(['paid'], 'receipt.txt', { type: 'text/plain' })]));
  // The simulated upload takes time, so it is still running right after the files are added.
  expect(result.current.isUploading).toBe(true);
  await waitFor(() => expect(result.current.pendingAttachments[0].status).toBe('completed'));

  const [entry] = result.current.pendingAttachments;
  const part = attachmentPartFromFileEntry({ ...entry, previewUrl: undefined });
  expect(part).toEqual({
    type: 'attachment',
    attachmentId: entry.id,
    fileName: 'receipt.txt',
    mimeType: 'text/plain',
    sizeBytes: 4,
  });
  // toEqual treats a key with the value undefined as absent, so this separate check is needed to
  // prove that there is no url key.
  expect(part).not.toHaveProperty('url');

  const previewed = { ...entry, previewUrl: 'blob:preview' };
  expect(attachmentPartFromFileEntry(previewed)).toHaveProperty('url', 'blob:preview');
  // With both addresses present, the one from the upload wins over the preview.
  const stored = { ...previewed, result: { data: null, url: 'https://files/1' } };
  expect(attachmentPartFromFileEntry(stored)).toHaveProperty('url', 'https://files/1');

  act(() => result.current.removeAttachment(entry.id));
  expect(result.current.pendingAttachments).toEqual([]);
});

it('keeps the preview of a sent picture when the attachments are cleared, and revokes the others', () => {
  const revoke = jest.spyOn(URL, 'revokeObjectURL').mockImplementation();
  const pictures = ['sent', 'unsent'].map(name => ({
    name,
    size: 4,
    type: 'image/png',
    uri: `blob:${name}`,
  }));
  const { result } = renderHook(() => useConversationAttachments());
  act(() => result.current.addFiles(pictures));

  // More than a check: making the part marks its preview as kept. It has to happen before the
  // clearing, or both addresses would be revoked.
  expect(attachmentPartFromFileEntry(result.current.pendingAttachments[0]).url).toBe('blob:sent');
  act(() => result.current.clearAttachments());
  expect(revoke.mock.calls).toEqual([['blob:unsent']]);
});
