import type { FormFile } from './formFile';

export type { FormFile };

/** Browsers take the picked file's own data; its address means nothing to them in a form. */
export async function appendFile(
  form: FormData,
  field: string,
  { uri, name, type }: FormFile,
): Promise<void> {
  const picked = await fetch(uri);
  form.append(field, new Blob([await picked.blob()], { type }), name);
}
