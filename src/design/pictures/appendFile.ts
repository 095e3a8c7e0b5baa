export interface FilePart {
  uri: string;
  name: string;
  type: string;
}

export async function appendFile(form: FormData, field: string, part: FilePart): Promise<void> {
  // A phone's `FormData` reads the file by itself. The types only know the browser's blobs.
  form.append(field, part as unknown as Blob);
}
