/*
 * Decides whether files may be accepted, and reports each decision as a verdict that carries
 * errors if it is negative. The built-in rules on type, size, count and duplicates are synchronous
 * and work on the data they are given. Validators supplied by the caller run asynchronously, and
 * whatever goes wrong in them also ends as a negative verdict, so their caller needs no error
 * handling.
 */
import type { FileError, UploadFile } from '../entries/fileEntry';
import {
  notAcceptedError,
  tooLargeError,
  tooManyFilesError,
  tooSmallError,
  validationFailedError,
} from './fileErrors';

export type FileValidationResult = { valid: true } | { valid: false; errors: FileError[] };

export type FileValidator = (file: UploadFile) => FileValidationResult | Promise<FileValidationResult>;

export interface FileRules {
  /** Name endings (".pdf"), MIME types ("application/pdf") and groups of them ("image/*"). */
  accept?: readonly string[];
  /**
   * Both limits are inclusive: a file of exactly this size passes.
   */
  maxSize?: number;
  minSize?: number;
}

export function matchesAccept(file: UploadFile, accept: readonly string[]): boolean {
  const name = file.name.toLowerCase();
  const type = (file.type ?? '').toLowerCase();
  const matches = (rule: string) => {
    if (rule.startsWith('.')) return name.endsWith(rule);
    return rule.endsWith('/*') ? type.startsWith(rule.slice(0, -1)) : type === rule;
  };
  return accept.length === 0 || accept.some(rule => matches(rule.trim().toLowerCase()));
}

export function validateFile(file: UploadFile, rules: FileRules): FileValidationResult {
  const { accept = [], maxSize = Infinity, minSize = 0 } = rules;
  const errors: FileError[] = [];
  if (!matchesAccept(file, accept)) errors.push(notAcceptedError(file));
  if (file.size > maxSize) errors.push(tooLargeError(file));
  if (file.size < minSize) errors.push(tooSmallError(file));
  return errors.length === 0 ? { valid: true } : { valid: false, errors };
}

export function validateFileCount(held: number, added: number, maxFiles?: number): FileValidationResult {
  // With 3 files held and a maximum of 5, adding 2 passes and adding 3 is refused.
  return maxFiles === undefined || held + added <= maxFiles
    ? { valid: true }
    : { valid: false, errors: [tooManyFilesError(maxFiles)] };
}

export function isDuplicateFile(file: UploadFile, files: readonly UploadFile[]): boolean {
  // Contents aren't compared, so different files with the same name and size count as duplicates.
  return files.some(({ name, size }) => name === file.name && size === file.size);
}

/** Runs the validators one after the other, up to the first that refuses the file. */
export async function runAsyncValidation(
  file: UploadFile,
  validators: readonly FileValidator[],
): Promise<FileValidationResult> {
  try {
    for (const validate of validators) {
      const verdict = await validate(file);
      // Thrown inside the `try`, so a malformed answer ends as the same error as a validator that
      // throws.
      if (!isVerdict(verdict)) throw new TypeError('A validator gave no verdict.');
      if (!verdict.valid) return verdict;
    }
    return { valid: true };
  } catch {
    return { valid: false, errors: [validationFailedError(file)] };
  }
}

function isVerdict(answer: unknown): answer is FileValidationResult {
  if (typeof answer !== 'object' || answer === null) return false;
  const { valid, errors } = answer as { valid?: unknown; errors?: unknown };
  // A refusal has to bring its list, because callers read `errors` without a further check.
  return valid === true || (valid === false && Array.isArray(errors));
}
