/*
 * In a browser, the form needs a real `File`, so the picture's URI is fetched into one before the
 * append.
 */
import type { FilePart } from './appendFile';

export async function appendFile(
  form: FormData,
  field: string,
  { uri, name, type }: FilePart,
): Promise<void> {
  const response = await fetch(uri);
  form.append(field, new File([await response.blob()], name, { type }));
}
