import { useCallback, useState } from 'react';

import { networkStatus } from '@/core/platform/network';
import { downloadUpdate, findUpdate, restartApp } from '@/core/platform/overTheAir';
import { SendError } from '@/core/reporting';
import { loadingStatesEnum } from '@/core/vocabulary';

const isOffline = () => networkStatus() === false;

/** Looks for newer code of the app, fetches it and puts it to use. */
export function useCodePush() {
  const [checkUpdateStatus, setCheckUpdateStatus] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);
  const [downloadStatus, setDownloadStatus] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);
  const [downloadProgress, setDownloadProgress] = useState<number>();

  /** Fetches an update that the member need not wait for; the next start runs it. */
  const handleOptionalUpdate = useCallback(async (): Promise<void> => {
    if (isOffline()) return;
    try {
      if (await findUpdate()) await downloadUpdate(setDownloadProgress);
    } catch (error) {
      SendError(error);
    }
  }, []);

  /** Whether an update waits that the member must have before going on. */
  const checkUpdate = useCallback(async (): Promise<boolean> => {
    if (isOffline()) return false;
    setCheckUpdateStatus(loadingStatesEnum.PENDING);
    try {
      const update = await findUpdate();
      if (update && !update.isMandatory) await handleOptionalUpdate();
      if (!update?.isMandatory) return false;
      setCheckUpdateStatus(loadingStatesEnum.DONE);
      return true;
    } catch (error) {
      SendError(error);
      setCheckUpdateStatus(loadingStatesEnum.ERROR);
      return false;
    }
  }, [handleOptionalUpdate]);

  /** Fetches the update and restarts the app with it; false when there is none any more. */
  const handleMandatoryUpdate = useCallback(async (): Promise<boolean> => {
    if (isOffline()) {
      setDownloadStatus(loadingStatesEnum.ERROR);
      return true;
    }
    setDownloadStatus(loadingStatesEnum.PENDING);
    try {
      if (!(await findUpdate())) return false;
      await downloadUpdate(setDownloadProgress);
      setDownloadStatus(loadingStatesEnum.DONE);
      await restartApp();
    } catch (error) {
      SendError(error);
      setDownloadStatus(loadingStatesEnum.ERROR);
    }
    return true;
  }, []);

  return {
    checkUpdateStatus,
    downloadProgress,
    downloadStatus,
    checkUpdate,
    handleMandatoryUpdate,
    handleOptionalUpdate,
  };
}
