/*
 * Turns the comma-separated setting into numbers to show and to dial.
 */
import { appConfig } from '@/core/config';

interface SupportPhone {
  display: string;
  /** In international form. */
  tel: string;
}

/**
 * For example, `021-123` is shown unchanged and dialled as `tel:+9821123`. A number that starts
 * with `+` keeps its own country code.
 */
export const SUPPORT_PHONES: readonly SupportPhone[] = appConfig.supportPhones.split(',').map(number => ({
  display: number.trim(),
  tel: `tel:${number.replace(/[^\d+]/g, '').replace(/^0/, '+98')}`,
}));
