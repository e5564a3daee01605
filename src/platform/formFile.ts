import { File } from 'expo-file-system';

/** A file on this device, with the name and type that the server is told. */
export interface FormFile {
  uri: string;
  name: string;
  type: string;
}

/**
 * Adds a file to a form. The phone's requests take no file address, only something that gives its
 * bytes. They are read here: a file that is gone should not look like a host that is down.
 */
export async function appendFile(
  form: FormData,
  field: string,
  { uri, name, type }: FormFile,
): Promise<void> {
  const bytes = await new File(uri).bytes();
  form.append(field, { name, type, bytes: async () => bytes } as unknown as Blob);
}
