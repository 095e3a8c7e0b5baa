/** A browser manages its own cache. */
export async function removePictureFiles(): Promise<void> {}
