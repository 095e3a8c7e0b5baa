/*
 * Builds the records, a fixed code with a readable message, that describe why a file was refused
 * or its processing failed. The refusals put the file's name or the limit into the text. The
 * errors for uploads and transforms start from an unknown thrown value, so they pass it through
 * private helpers that check its shape before they read from it.
 */
import type { FileError, UploadFile } from '../entries/fileEntry';

export function notAcceptedError({ name }: UploadFile): FileError {
  return { code: 'QD-file-001', message: `"${name}" is not an accepted file type.` };
}

export function tooLargeError({ name }: UploadFile): FileError {
  return { code: 'QD-file-002', message: `"${name}" exceeds the maximum file size.` };
}

export function tooSmallError({ name }: UploadFile): FileError {
  return { code: 'QD-file-003', message: `"${name}" is smaller than the minimum file size.` };
}

export function tooManyFilesError(maxFiles: number): FileError {
  return { code: 'QD-file-004', message: `Only ${maxFiles} file(s) are allowed.` };
}

export function validationFailedError({ name }: UploadFile): FileError {
  return { code: 'QD-file-005', message: `Validation failed for "${name}".` };
}

export function duplicateError({ name }: UploadFile): FileError {
  return { code: 'QD-file-006', message: `"${name}" has already been added.` };
}

export function uploadFailedError(failure: unknown): FileError {
  return { code: 'QD-file-007', message: messageOf(failure, 'Upload failed.') };
}

/** A transform may reject with an error code of this kit. Any other failure gets the general code. */
export function toTransformErrorInfo(failure: unknown): FileError {
  // Copies just these two fields, so other properties of the thrown object don't get into the
  // entry.
  return isOwnError(failure)
    ? { code: failure.code, message: failure.message }
    : { code: 'QD-file-008', message: messageOf(failure, 'Processing the file failed.') };
}

function messageOf(failure: unknown, fallback: string): string {
  // A thrown string or plain object gives the fallback, even if the object has a message.
  return failure instanceof Error ? failure.message : fallback;
}

/**
 * Needs the prefix and a text message, so `{ code: 'E42', message: 'x' }` doesn't count.
 */
function isOwnError(failure: unknown): failure is FileError {
  if (typeof failure !== 'object' || failure === null) return false;
  const { code, message } = failure as Partial<FileError>;
  return typeof code === 'string' && code.startsWith('QD-') && typeof message === 'string';
}
