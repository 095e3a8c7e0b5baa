/** Its message is the sentence to show the user. */
export class AttachmentError extends Error {
  override name = 'AttachmentError';
}
