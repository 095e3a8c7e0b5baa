/** A browser's back button belongs to its history. */
export function useSystemBack(): void {}
