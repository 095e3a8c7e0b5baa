const PREFIX = 'korva.';

/** A browser has no secure store; its page serves development, with sample accounts. */
export const secureStorage = {
  get: async (key: string): Promise<string | null> => localStorage.getItem(PREFIX + key),
  set: async (key: string, text: string): Promise<void> => localStorage.setItem(PREFIX + key, text),
  remove: async (key: string): Promise<void> => localStorage.removeItem(PREFIX + key),
};
