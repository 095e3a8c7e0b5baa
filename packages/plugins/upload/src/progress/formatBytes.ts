import { resolveNumberingLocale } from '@qandor/core';

const BYTE_UNITS = ['B', 'KB', 'MB', 'GB', 'TB'];

export function formatBytes(bytes: number, locale?: string): string {
  if (!Number.isFinite(bytes) || bytes < 0) return '';
  if (bytes === 0) return '0 B';

  // Each unit is 2^10 times the previous one. `log2` is exact at the limits.
  const unit = Math.min(BYTE_UNITS.length - 1, Math.max(0, Math.floor(Math.log2(bytes) / 10)));
  const figure = new Intl.NumberFormat(resolveNumberingLocale(locale), {
    maximumFractionDigits: unit === 0 ? 0 : 1,
  }).format(bytes / 1024 ** unit);
  return `${figure} ${BYTE_UNITS[unit]}`;
}
