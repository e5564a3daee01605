import { apiFetch } from './apiFetch';

/** A write with a JSON body, or with none. Fields that are undefined stay out of it. */
export const sendJson = (
  method: 'POST' | 'PUT' | 'PATCH' | 'DELETE',
  path: string,
  body?: object,
): Promise<unknown> => apiFetch(path, { method, body: body && JSON.stringify(body) });
