import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { useEffect } from 'react';
import { t } from '../locale/text';
import { openWebPage } from '../platform/externalLinks';
import { showAlert } from '../ui/showAlert';
import {
  androidDownloadPageUrl,
  buildNumberFrom,
  isNewerAppRelease,
  latestAndroidRelease,
} from './appRelease';

/** One offer in the life of the process; "Later" means the next start. */
let offered = false;

/** Looks for a newer release whenever an account check has ended. */
export function useUpdatePrompt(authLoading: boolean): void {
  useEffect(() => {
    if (!authLoading) void offerUpdate();
  }, [authLoading]);
}

async function offerUpdate(): Promise<void> {
  const version = nativeApplicationVersion;
  const build = buildNumberFrom(nativeBuildVersion);
  // A page in a browser has neither, and is always the newest.
  if (offered || !version || !build) return;

  const release = await latestAndroidRelease();
  // Checks can overlap.
  if (offered || !release) return;
  if (!isNewerAppRelease(release.version, release.version_code, version, build)) return;
  offered = true;
  const answer = await showAlert(
    t('发现新版本', 'Update available'),
    t(`Sorbix ${release.version} 已发布。`, `Sorbix ${release.version} is available.`),
    [
      { id: 'cancel', label: t('稍后', 'Later'), style: 'cancel' },
      { id: 'update', label: t('立即更新', 'Update now') },
    ],
  );
  if (answer === 'update') await openWebPage(androidDownloadPageUrl());
}
