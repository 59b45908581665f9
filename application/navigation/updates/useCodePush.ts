import { useCallback, useState } from 'react';

import { networkStatus } from '@/core/platform/network';
import { downloadUpdate, findUpdate, restartApp } from '@/core/platform/overTheAir';
import { SendError } from '@/core/reporting';
import { loadingStatesEnum } from '@/core/vocabulary';

const isOffline = () => networkStatus() === false;

/** Looks for newer code of the app, downloads it and starts it. */
export function useCodePush() {
  const [checkUpdateStatus, setCheckUpdateStatus] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);
  const [downloadStatus, setDownloadStatus] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);
  const [downloadProgress, setDownloadProgress] = useState<number>();

  /** Downloads an update that the member needn't wait for. It runs from the next start on. */
  const handleOptionalUpdate = useCallback(async (): Promise<void> => {
    if (isOffline()) return;
    try {
      if (await findUpdate()) await downloadUpdate(setDownloadProgress);
    } catch (error) {
      SendError(error);
    }
  }, []);

  /** Whether there is an update that the member must have before they go on. */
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

  /** Downloads the update and starts the app again with it. Returns false if there is none any more. */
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
