/** The message is a sentence for the user. */
export class AttachmentError extends Error {
  override name = 'AttachmentError';
}
