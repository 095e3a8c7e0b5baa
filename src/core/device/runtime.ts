/** Where the app runs. `config.ts` needs this to choose the server. */
export const runtime = { isWeb: false, hostname: '' };
