/**
 * Marks the platform as a browser; without a `location`, the hostname is ''.
 */
export const runtime = { isWeb: true, hostname: globalThis.location?.hostname ?? '' };
