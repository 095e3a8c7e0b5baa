export interface FilePart {
  uri: string;
  name: string;
  type: string;
}

/** Adds a file on the device to a form, the way that the platform uploads it. */
export async function appendFile(form: FormData, field: string, part: FilePart): Promise<void> {
  // The phone's form reads the file itself; the browser's types know only blobs.
  form.append(field, part as unknown as Blob);
}
