/*
 * Turns the app's configuration into labelled rows of text, in the order in which they are shown.
 */
import { appConfig } from '@/core/config';
import { toPersianDigits } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';

import { fa } from '../texts';

/**
 * Partial, so the type admits that a lookup can miss. An environment without a name here is shown
 * by its raw value.
 */
const ENVIRONMENTS: Partial<Record<string, string>> = {
  dev: 'توسعه',
  test: 'آزمایشی',
  demo: 'نمایشی',
  production: 'عملیاتی',
};

const CHANNELS: Partial<Record<string, string>> = {
  bazaar: 'کافه‌بازار',
  myket: 'مایکت',
  direct: 'مستقیم',
};

/** The facts about the installed app that support may ask for. */
export function buildFacts({ version, buildId, appEnv, installChannel } = appConfig) {
  // For the build number `||` is needed instead of `??`, because an empty text must also become
  // `MISSING`.
  return [
    { key: 'version', label: fa.more.version, value: toPersianDigits(version) },
    { key: 'build', label: 'شماره بیلد', value: toPersianDigits(buildId) || MISSING },
    { key: 'environment', label: fa.more.environment, value: ENVIRONMENTS[appEnv] ?? appEnv },
    { key: 'channel', label: 'کانال نصب', value: CHANNELS[installChannel] ?? installChannel },
  ];
}
