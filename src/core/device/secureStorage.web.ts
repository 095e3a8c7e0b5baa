const PREFIX = 'korva.';

/** A browser has no secure storage. Here it isn't needed: the page is for development, with sample accounts. */
export const secureStorage = {
  get: async (key: string): Promise<string | null> => localStorage.getItem(PREFIX + key),
  set: async (key: string, text: string): Promise<void> => localStorage.setItem(PREFIX + key, text),
  remove: async (key: string): Promise<void> => localStorage.removeItem(PREFIX + key),
};
