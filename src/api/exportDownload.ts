import { cutText } from '../model/cutText';
import { canShareFiles, shareFile } from '../platform/shareSheet';
import { abortWithReason, onAbort, untilAborted } from './abortSignals';
import { requestHeaders } from './apiFetch';
import { getApiBase, switchApiBaseAfterFailure } from './apiHosts';

export interface ExportProgress {
  /** "preparing" until the first data comes; "reconnecting" when that took a second try. */
  phase: 'preparing' | 'reconnecting' | 'downloading' | 'sharing';
  bytes: number;
}

export type FileExportCode =
  | 'sharing_unavailable'
  /** Nothing came for too long. */
  | 'timeout'
  | 'auth'
  | 'missing'
  /** The save has no text yet. */
  | 'empty'
  | 'network'
  | 'server';

/** Names the way an export has failed by its message; the texts for it are the screens'. */
export class FileExportError extends Error {
  constructor(code: FileExportCode) {
    super(code);
    this.name = 'FileExportError';
  }
}

export interface ExportOptions {
  signal: AbortSignal;
  onProgress: (progress: ExportProgress) => void;
  /** From the start of a try to its first data: the server may have to write the file first. */
  preparationTimeoutMs?: number;
  /** From one piece of data to the next. */
  idleTimeoutMs?: number;
  mimeType?: string;
  uti?: string;
}

/** What has come of a file. It stays in memory: the longest story is a few megabytes. */
interface Download {
  parts: Uint8Array<ArrayBuffer>[];
  bytes: number;
}

/**
 * Downloads a file from the app's server and opens the share sheet with it. Ends when the player is
 * back from the sheet. Fails with a `FileExportError`, with an "AbortError" after `signal`, or with
 * what the connection or the sheet failed with.
 */
export async function downloadAndShareExport(
  path: string,
  fileTitle: string,
  options: ExportOptions,
): Promise<void> {
  if (!(await canShareFiles())) throw new FileExportError('sharing_unavailable');
  const { parts, bytes } = await download(path, options);
  options.onProgress({ phase: 'sharing', bytes });
  await shareFile({
    name: fileNameOf(fileTitle),
    title: fileTitle,
    parts,
    mimeType: options.mimeType ?? 'text/plain',
    uti: options.uti ?? 'public.plain-text',
  });
}

/** Tries a second host when nothing at all came from the first. */
async function download(path: string, options: ExportOptions): Promise<Download> {
  const triedBases: string[] = [];
  for (;;) {
    const file: Download = { parts: [], bytes: 0 };
    const isLastTry = triedBases.length > 0;
    try {
      await fill(file, path, triedBases, options);
      return file;
    } catch (failure) {
      if (options.signal.aborted) throw cancelled();
      if (isLastTry || file.bytes > 0 || !mayBeTheHost(failure)) throw failure;
    }
  }
}

const mayBeTheHost = (failure: unknown): boolean =>
  !(failure instanceof FileExportError) || ['timeout', 'network'].includes(failure.message);

async function fill(
  file: Download,
  path: string,
  triedBases: string[],
  { signal, onProgress, preparationTimeoutMs = 60000, idleTimeoutMs = 45000 }: ExportOptions,
): Promise<void> {
  const controller = new AbortController();
  const unlink = onAbort(signal, () => abortWithReason(controller, cancelled()));
  let timer: ReturnType<typeof setTimeout> | undefined;
  const expectDataWithin = (ms: number) => {
    clearTimeout(timer);
    timer = setTimeout(() => abortWithReason(controller, new FileExportError('timeout')), ms);
  };

  const run = async () => {
    const failedBase = triedBases.at(-1);
    onProgress({ phase: failedBase ? 'reconnecting' : 'preparing', bytes: 0 });
    if (failedBase) await switchApiBaseAfterFailure(failedBase, triedBases);
    const base = await getApiBase();
    triedBases.push(base);

    const headers = await requestHeaders({});
    const response = await fetch(base + path, { headers, signal: controller.signal });
    if (!response.ok) {
      throw new FileExportError(codeOfRefusal(response.status, await response.text()));
    }
    const reader = response.body?.getReader();
    for (let piece = await reader?.read(); piece?.value; piece = await reader?.read()) {
      file.parts.push(piece.value);
      file.bytes += piece.value.length;
      expectDataWithin(idleTimeoutMs);
      onProgress({ phase: 'downloading', bytes: file.bytes });
    }
    if (file.bytes === 0) throw new FileExportError('empty');
  };

  expectDataWithin(preparationTimeoutMs);
  try {
    await untilAborted(run(), controller.signal);
  } finally {
    clearTimeout(timer);
    unlink();
  }
}

function codeOfRefusal(status: number, body: string): FileExportCode {
  if (status === 401 || status === 403) return 'auth';
  if (status === 404) return 'missing';
  if (status === 409 && body.length < 4096 && body.includes('"no_exportable_text"')) return 'empty';
  return [502, 503, 504].includes(status) ? 'network' : 'server';
}

function cancelled(): Error {
  const error = new Error('cancelled');
  error.name = 'AbortError';
  return error;
}

/** Without the characters that some system refuses in a file's name. */
const fileNameOf = (title: string): string =>
  cutText(title.replace(/[\\/:*?"<>|\u0000-\u001f]/g, '_'), 120) || 'story.txt';
