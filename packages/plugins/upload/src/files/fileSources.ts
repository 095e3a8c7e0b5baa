/*
 * Turns the contents of a file list, a paste or a drop into a flat array of files. Drops go
 * through the browser's entry API where it exists: each entry is resolved to its files, and
 * folders are walked recursively. The path of a file inside the drop is attached to it, so that
 * the folder structure isn't lost in the flat result.
 */
import type { UploadFile } from '../entries/fileEntry';

/** A browser's `FileList`, or any list of files. */
export type FileInput = ArrayLike<UploadFile> | null | undefined;

export function filesFromFileList(input: FileInput): UploadFile[] {
  return Array.from(input ?? []);
}

export function filesFromClipboard(data: DataTransfer | null | undefined): UploadFile[] {
  const pasted = Array.from(data?.items ?? [])
    .filter(item => item.kind === 'file')
    .map(item => item.getAsFile())
    .filter(file => file !== null);
  return pasted.length > 0 ? pasted : filesFromFileList(data?.files);
}

/** The dropped files, including those in dropped folders. Rejects if one of them can't be read. */
export async function filesFromDataTransfer(data: DataTransfer): Promise<UploadFile[]> {
  const items = Array.from(data.items ?? []);
  // An empty item list, or a browser without the entry API, leaves just the plain file list.
  if (!items[0]?.webkitGetAsEntry) return filesFromFileList(data.files);

  // The browser empties the drop when its event is over, so all entries have to be taken before the first `await`.
  const entries = items
    .filter(item => item.kind === 'file')
    .map(item => item.webkitGetAsEntry())
    .filter(entry => entry !== null);
  return filesOfEntries(entries);
}

async function filesOfEntries(entries: readonly FileSystemEntry[]): Promise<UploadFile[]> {
  // The results keep the order of the entries, and the first failure rejects the whole call.
  const files = await Promise.all(entries.map(filesOfEntry));
  return files.flat();
}

async function filesOfEntry(entry: FileSystemEntry): Promise<UploadFile[]> {
  if (isFileEntry(entry)) return [await readFile(entry)];
  return isDirectoryEntry(entry) ? filesOfEntries(await readDirectory(entry)) : [];
}

async function readFile(entry: FileSystemFileEntry): Promise<UploadFile> {
  if (!entry.file) throw new Error('Entry has no file() method.');
  const file = await new Promise<File>((resolve, reject) => entry.file(resolve, reject));
  return withRelativePath(file, entry.fullPath.replace(/^\//, ''));
}

async function readDirectory(entry: FileSystemDirectoryEntry): Promise<FileSystemEntry[]> {
  const reader = entry.createReader?.();
  if (!reader) return [];

  const children: FileSystemEntry[] = [];
  // `readEntries` gives a folder in batches and marks the end with an empty one, so a single call
  // could miss files.
  for (;;) {
    const batch = await new Promise<FileSystemEntry[]>((resolve, reject) =>
      reader.readEntries(resolve, reject),
    );
    if (batch.length === 0) return children;
    children.push(...batch);
  }
}

function withRelativePath(file: File, path: string): File {
  if (path === '' || path === file.name) return file;
  try {
    // The browser's own property has no setter, so a plain assignment wouldn't work. An own
    // property hides it.
    return Object.defineProperty(file, 'webkitRelativePath', { value: path, configurable: true });
  } catch {
    return file;
  }
}

function isFileEntry(entry: FileSystemEntry): entry is FileSystemFileEntry {
  return entry.isFile;
}

function isDirectoryEntry(entry: FileSystemEntry): entry is FileSystemDirectoryEntry {
  return entry.isDirectory;
}
