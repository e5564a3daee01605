/*
 * Posts a picture as a form, with 300 seconds for one that `isAnimatedImage` recognises by name
 * and type and 120 seconds for the rest.
 */
import { isAnimatedImage } from '../model/pickedImage';
import { appendFile, type FormFile } from '../platform/formFile';
import { apiFetch } from './apiFetch';

const UPLOAD_MS = 120_000;
const ANIMATED_UPLOAD_MS = 300_000;

/** Sends a picture as the form's `file`, followed by the other fields. */
export async function postImage(
  path: string,
  image: FormFile,
  fields: Record<string, string> = {},
): Promise<unknown> {
  const form = new FormData();
  // Has to be awaited: otherwise the loop could add the other fields before the file.
  await appendFile(form, 'file', image);
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  const isAnimated = isAnimatedImage({ fileName: image.name, mimeType: image.type });
  const timeoutMs = isAnimated ? ANIMATED_UPLOAD_MS : UPLOAD_MS;
  return apiFetch(path, { method: 'POST', body: form, timeoutMs });
}
