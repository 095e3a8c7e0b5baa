/** In a browser, the back button follows the browser's history. */
export function useSystemBack(): void {}
