/** A browser looks after its own cache. */
export async function removePictureFiles(): Promise<void> {}
