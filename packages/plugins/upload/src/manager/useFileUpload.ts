import { useEffect, useInsertionEffect, useLayoutEffect, useMemo, useState } from 'react';

import { computeAggregateProgress } from '../progress/progress';
import type { FileUploadControls, FileUploadOptions } from './options';
import { UploadManager } from './uploadManager';
import { useControllableState } from './useControllableState';

/** Validates, transforms, queues and uploads files. Renders nothing. */
export function useFileUpload(options: FileUploadOptions): FileUploadControls {
  const [files, setFiles] = useControllableState({
    value: options.files,
    defaultValue: options.defaultFiles ?? [],
    onChange: options.onFilesChange,
    warningKey: 'file:files-controlled-switch',
  });
  const [manager] = useState(() => new UploadManager(files, options, setFiles));

  useInsertionEffect(() => manager.follow(options));

  // React may clean up a mounted component, and then run its effects again (StrictMode, Activity). Layout effects run
  // first, so that effects which add files find a working manager.
  useLayoutEffect(() => manager.revive(), [manager]);
  useEffect(() => () => manager.end(), [manager]);

  const summary = useMemo(
    () => ({
      overallProgress: computeAggregateProgress(files),
      isUploading: files.some(({ status }) => status === 'uploading' || status === 'retrying'),
      isProcessing: files.some(({ status }) => status === 'processing'),
    }),
    [files],
  );
  return { files, ...summary, ...manager.operations };
}
