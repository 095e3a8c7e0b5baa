import type { FileEntry } from '../entries/fileEntry';

export interface ProgressSample {
  bytes: number;
  timestampMs: number;
}

export interface AggregateProgress {
  /** 0 to 100, not rounded. */
  percentage: number;
  uploadedBytes: number;
  totalBytes: number;
  speed: number | null;
  remainingSeconds: number | null;
}

export const SPEED_SAMPLE_LIMIT = 20;
const SPEED_WINDOW_MS = 3000;

/** Bytes per second over the latest samples; null while it can't be measured. */
export function computeSpeed(samples: readonly ProgressSample[]): number | null {
  const last = samples.at(-1);
  const first = last && samples.find(sample => sample.timestampMs >= last.timestampMs - SPEED_WINDOW_MS);
  if (!last || !first || first.timestampMs >= last.timestampMs) return null;
  return (last.bytes - first.bytes) / ((last.timestampMs - first.timestampMs) / 1000);
}

export function computeAggregateProgress(entries: readonly FileEntry[]): AggregateProgress {
  const wanted = entries.filter(entry => entry.status !== 'canceled');
  const totalBytes = sum(wanted.map(entry => entry.file.size));
  const uploadedBytes = sum(wanted.map(arrivedBytes));
  const speeds = wanted.flatMap(({ status, speed }) =>
    status === 'uploading' && speed !== null ? [speed] : [],
  );
  const speed = speeds.length > 0 ? sum(speeds) : null;

  return {
    percentage: totalBytes === 0 ? 0 : Math.min(100, (uploadedBytes / totalBytes) * 100),
    uploadedBytes,
    totalBytes,
    speed,
    remainingSeconds: speed !== null && speed > 0 ? Math.max(0, totalBytes - uploadedBytes) / speed : null,
  };
}

/** A form upload also counts the bytes around the file. Without this limit, the total would drop at its end. */
function arrivedBytes({ status, file, uploadedBytes }: FileEntry): number {
  return status === 'completed' ? file.size : Math.min(uploadedBytes, file.size);
}

function sum(numbers: readonly number[]): number {
  return numbers.reduce((total, number) => total + number, 0);
}
