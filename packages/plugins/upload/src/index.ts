export { createMockUploadAdapter, type MockUploadAdapterOptions } from './adapters/mockUploadAdapter';
export { createLocalStorageTusStore, type TusStore } from './adapters/tusStore';
export { createTusUploadAdapter, type TusUploadAdapterOptions } from './adapters/tusUploadAdapter';
export type { UploadAdapter, UploadCallOptions } from './adapters/uploadAdapter';
export { createXhrUploadAdapter, type XhrUploadAdapterOptions } from './adapters/xhrUploadAdapter';
export {
  addEntries,
  canTransition,
  clearEntryError,
  fromFileEntryMap,
  patchEntry,
  removeEntriesByStatus,
  removeEntry,
  toFileEntryMap,
  transitionEntry,
  type FileEntryMap,
} from './entries/entryMap';
export {
  createFileEntry,
  nextFileEntryId,
  type FileEntry,
  type FileEntryStatus,
  type FileError,
  type UploadFile,
  type UploadResult,
} from './entries/fileEntry';
export {
  DEFAULT_PARALLEL_LIMIT,
  resolveConcurrencyLimit,
  selectNextToStart,
  type Concurrency,
} from './entries/queue';
export { toTransformErrorInfo } from './files/fileErrors';
export {
  filesFromClipboard,
  filesFromDataTransfer,
  filesFromFileList,
  type FileInput,
} from './files/fileSources';
export {
  classifyPreviewKind,
  createPreviewUrl,
  keepPreviewUrl,
  revokePreviewUrl,
  type PreviewKind,
} from './files/preview';
export {
  isDuplicateFile,
  matchesAccept,
  runAsyncValidation,
  validateFile,
  validateFileCount,
  type FileRules,
  type FileValidationResult,
  type FileValidator,
} from './files/validation';
export type { FileUploadControls, FileUploadOperations, FileUploadOptions } from './manager/options';
export { useFileUpload } from './manager/useFileUpload';
export { formatBytes } from './progress/formatBytes';
export {
  computeAggregateProgress,
  computeSpeed,
  type AggregateProgress,
  type ProgressSample,
} from './progress/progress';
