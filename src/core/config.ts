import Constants from 'expo-constants';

import { runtime } from './device/runtime';
import { normalizeMobile } from './format/mobile';
import { hostNameOf } from './server/address';

/** The local platform that `npm start` starts. */
export const DEV_API_ROOT = 'http://localhost:8790';

const LOCAL_HOSTS = ['localhost', '127.0.0.1', '[::1]'];

const SERVICE_KEYS = [
  'sec',
  'user',
  'shop',
  'public',
  'sal',
  'inv',
  'fin',
  'buz',
  'prd',
  'cor',
  'buy',
  'chat',
  'support',
  'hr',
] as const;

type Brand = 'korvanta' | 'tiramo';

export type ServiceKey = 'root' | (typeof SERVICE_KEYS)[number];
type ServiceUrls = Record<ServiceKey | 'image' | 'hub', string>;

export function buildServiceUrls(apiRoot: string): ServiceUrls {
  const root = apiRoot.replace(/\/+$/, '');
  const services = SERVICE_KEYS.map(key => [key, `${root}/api/${key}/`]);
  return {
    root: `${root}/api/`,
    ...Object.fromEntries(services),
    image: `${root}/image/`,
    hub: `${root}/hubs/notification`,
  };
}

interface RuntimeQuestion {
  isWeb: boolean;
  hostname: string;
  configuredRoot: string;
  configuredEnv: string;
}

/** A page on localhost belongs to a developer, so it uses the local platform, whatever the build was made for. */
export function resolveRuntimeEnv({ isWeb, hostname, configuredRoot, configuredEnv }: RuntimeQuestion) {
  return isWeb && LOCAL_HOSTS.includes(hostname.toLowerCase())
    ? { apiRoot: DEV_API_ROOT, appEnv: 'dev' }
    : { apiRoot: configuredRoot, appEnv: configuredEnv };
}

const build: Record<string, string | undefined> = Constants.expoConfig?.extra ?? {};

const { apiRoot, appEnv } = resolveRuntimeEnv({
  ...runtime,
  configuredRoot: build.apiRoot || DEV_API_ROOT,
  configuredEnv: build.appEnv ?? 'dev',
});

export const appConfig = Object.freeze({
  apiRoot,
  appEnv,
  brand: (build.brand ?? 'korvanta') as Brand,
  installChannel: build.installChannel ?? 'direct',
  panelRoot: build.panelRoot ?? '',
  buildId: build.buildId ?? '',
  /** The numbers as they are shown, separated by commas. */
  supportPhones: build.supportPhones ?? '0900 000 0000, 021 0000 0000',
  version: Constants.expoConfig?.version ?? '0.0.0',
  services: buildServiceUrls(apiRoot),
});

const TEST_HOSTS = (build.testHosts ?? 'localhost, api.demo.korvanta.test, api.test.korvanta.test')
  .split(',')
  .map(host => host.trim().toLowerCase());
const DEMO_MOBILE = normalizeMobile(build.demoMobile ?? '09120000000');

export const defaultHeaders = {
  'X-Korva-Channel': 'mobile',
  'X-Korva-Client': `mobile-${appConfig.appEnv}`,
  'X-Korva-App-Version': appConfig.version,
  'X-Korva-Platform': 'android',
  'Accept-Language': 'fa',
  // Otherwise React Native would cache the answers on the phone, and the next user could get them.
  'Cache-Control': 'no-store',
};

/** Whether the screen may show a one-time code that the server at this address has sent in its answer. */
export function showsDevOtp(url: string): boolean {
  const name = hostNameOf(url);
  return TEST_HOSTS.some(host => host === name);
}

export function hidesDevOtp(mobile: string): boolean {
  return normalizeMobile(mobile) === DEMO_MOBILE;
}
