/*
 * Tests the rules for accepting files, the mapping of transform failures to errors, the choice of
 * a preview kind and the reading of pastes and drops. Files are mostly plain objects with a name,
 * type and size. The drop tests build small fake entry trees that mimic the callback style of the
 * browser's file system API.
 */
import type { UploadFile } from '../entries/fileEntry';
import { toTransformErrorInfo } from './fileErrors';
import { filesFromClipboard, filesFromDataTransfer } from './fileSources';
import { classifyPreviewKind } from './preview';
import { matchesAccept, runAsyncValidation, validateFile } from './validation';

function fileOf(name: string, type = '', size = 5): UploadFile {
  return { name, type, size };
}

// Rules are trimmed and compared in lower case, so ' .PDF ' accepts scan.pdf even though its MIME
// type says nothing useful.
test.each([
  ['scan.pdf', 'application/octet-stream', ['image/*', ' .PDF '], true],
  ['photo', 'IMAGE/heic', ['image/*'], true],
  ['notes.txt', 'text/plain', ['image/*', '.pdf'], false],
  ['notes.txt', 'text/plain', [' '], false],
  ['notes', '', [' '], true],
  ['notes.txt', 'text/plain', [], true],
])('%s of type "%s" by %j: %s', (name, type, accept, accepted) => {
  expect(matchesAccept(fileOf(name, type), accept)).toBe(accepted);
});

test('every broken rule is reported, and a validator without a result refuses the file', async () => {
  // The size of 5 is above 2 and below 10, so these contradictory limits break both rules in one
  // call.
  expect(validateFile(fileOf('a.txt'), { maxSize: 2, minSize: 10 })).toEqual({
    valid: false,
    errors: [
      { code: 'QD-file-002', message: '"a.txt" exceeds the maximum file size.' },
      { code: 'QD-file-003', message: '"a.txt" is smaller than the minimum file size.' },
    ],
  });
  // The cast gets a missing result past the type checker, as untyped caller code could.
  const silent = () => undefined as never;
  const errors = [{ code: 'QD-file-005', message: 'Validation failed for "a.txt".' }];
  await expect(runAsyncValidation(fileOf('a.txt'), [silent])).resolves.toEqual({ valid: false, errors });
});

test('a transform may fail with an error code of this kit, but with no other', () => {
  const own = { code: 'QD-file-002', message: 'too large' };
  // The extra `detail` has to be dropped, or `toEqual` would fail.
  expect(toTransformErrorInfo({ ...own, detail: 1 })).toEqual(own);
  const foreign = Object.assign(new Error('broken'), { code: 'E42' });
  expect(toTransformErrorInfo(foreign)).toEqual({ code: 'QD-file-008', message: 'broken' });
  // This one is a plain object and not an `Error`, so its own message gives way to the general
  // text.
  expect(toTransformErrorInfo({ ...own, code: 'E42' }).message).toBe('Processing the file failed.');
});

// An image MIME type wins over the .PDF ending, while the office kind is found by the ending
// alone, whatever the type says.
test.each([
  ['scan.PDF', 'image/png', 'image'],
  ['report.pdf', '', 'pdf'],
  ['sheet.XLSX', 'text/plain', 'office'],
  ['notes.txt', 'text/plain', 'generic'],
])('%s of type "%s" is shown as %s', (name, type, kind) => {
  expect(classifyPreviewKind(fileOf(name, type))).toBe(kind);
});

describe('files of a paste or a drop', () => {
  const fileEntry = (path: string) => ({
    isFile: true,
    fullPath: path,
    // The name is the last part of the path: '/photos/2024/b.jpg' gives 'b.jpg'.
    file: (resolve: (file: File) => void) => resolve(new File(['x'], path.split('/').at(-1)!)),
  });
  /** Returns one child at a time (browsers return up to a hundred), and may fail before its end. */
  const folder = (children: object[], failure?: Error) => ({
    isDirectory: true,
    createReader: () => {
      // Each reader uses up its own copy, so the folder itself stays intact.
      const rest = [...children];
      // The failure comes in place of the final empty batch, after all children were handed out.
      const readEntries = (resolve: (batch: object[]) => void, reject: (failure: Error) => void) =>
        rest.length === 0 && failure ? reject(failure) : resolve(rest.splice(0, 1));
      return { readEntries };
    },
  });
  const dropOf = (...entries: object[]) =>
    ({
      items: entries.map(entry => ({ kind: 'file', webkitGetAsEntry: () => entry })),
    }) as unknown as DataTransfer;

  test('a dropped folder gives the files of its sub-folders too, with their paths', async () => {
    const photos = folder([fileEntry('/photos/a.jpg'), folder([fileEntry('/photos/2024/b.jpg')])]);
    const files = await filesFromDataTransfer(dropOf(photos, fileEntry('/c.txt')));
    // c.txt lies at the top of the drop, so its path equals its name and no relative path is
    // attached.
    const paths = files.map(({ name, webkitRelativePath }) => webkitRelativePath || name);
    expect(paths).toEqual(['photos/a.jpg', 'photos/2024/b.jpg', 'c.txt']);
  });

  test('a folder that cannot be read to its end fails the drop', async () => {
    const broken = folder([fileEntry('/photos/a.jpg')], new Error('unreadable'));
    await expect(filesFromDataTransfer(dropOf(broken))).rejects.toThrow('unreadable');
  });

  test('a paste without file items gives its file list', () => {
    const files = [fileOf('a.txt')];
    // Neither item gives a file: the first has the wrong kind, and the second returns null.
    const items = [{ kind: 'string' }, { kind: 'file', getAsFile: () => null }];
    expect(filesFromClipboard({ items, files } as unknown as DataTransfer)).toEqual(files);
  });
});
