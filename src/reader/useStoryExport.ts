/*
 * Runs one export at a time and keeps its progress for the screen. The abort controller in
 * `running` is both the lock against a second export and the handle for cancelling. Success,
 * failure and cancelling all end in the same cleanup, which frees the lock and clears the
 * progress.
 */
import { useEffect, useRef, useState } from 'react';

import {
  downloadAndShareExport,
  FileExportError,
  type ExportProgress,
} from '../api/exportDownload';
import { getAppLocale, t } from '../locale/text';
import type { ReaderTarget } from '../model/readerTarget';
import { adventureExportFilename } from '../model/storyExportName';
import { showAlert } from '../ui/showAlert';

export interface StoryExport {
  /** Missing while nothing is exported. */
  exportProgress?: ExportProgress;
  /**
   * Resolves after a failure too: the player is told by an alert, not the caller by a rejection.
   */
  exportStory: (title: string) => Promise<void>;
  cancelExport: () => void;
}

/** Hands the whole text of a save or novel to the share sheet. */
export function useStoryExport(target: ReaderTarget): StoryExport {
  const [exportProgress, setExportProgress] = useState<ExportProgress>();
  // A ref, because a second tap must find it set before the next drawing.
  const running = useRef<AbortController>(undefined);
  const cancelExport = () => running.current?.abort();
  // The returned function is the effect's cleanup, so leaving the screen aborts a running
  // download.
  useEffect(() => cancelExport, []);

  async function exportStory(title: string): Promise<void> {
    if (running.current) return;
    const controller = new AbortController();
    running.current = controller;
    const { signal } = controller;
    try {
      await downloadAndShareExport(exportPath(target), adventureExportFilename(title), {
        signal,
        onProgress: setExportProgress,
      });
    } catch (failure) {
      // Cancelling also ends up here as a failure, but the player asked for it and needs no alert.
      if (!signal.aborted) void showAlert(t('导出失败', 'Export failed'), reasonOf(failure));
    } finally {
      running.current = undefined;
      setExportProgress(undefined);
    }
  }

  return { exportProgress, exportStory, cancelExport };
}

function exportPath({ kind, sessionId }: ReaderTarget): string {
  const id = encodeURIComponent(sessionId);
  return kind === 'adventure'
    ? `/v2/adventure/sessions/${id}/export.txt?locale=${getAppLocale()}`
    : `/v2/sessions/${id}/download`;
}

function reasonOf(failure: unknown): string {
  // Other kinds of error make this `false`, which matches no case and falls to the general text.
  switch (failure instanceof FileExportError && failure.message) {
    case 'timeout':
      return t('下载长时间没有进展，请重试。', 'The download stalled. Please retry.');
    case 'empty':
      return t('暂无正文可导出。', 'Nothing to export yet.');
    case 'auth':
      return t('请登录后重新导出。', 'Please sign in again.');
    default:
      return t(
        '无法导出，请检查网络后重试。',
        'Could not export. Check your connection and retry.',
      );
  }
}
