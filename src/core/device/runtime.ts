/** Where the app runs, as far as its configuration depends on it. */
export const runtime = { isWeb: false, hostname: '' };
