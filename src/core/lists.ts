/** Asks a list endpoint to leave out the description of its columns. */
export const LEAN_LIST_PARAMS = { includeMeta: false };
