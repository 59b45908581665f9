import { useState } from 'react';
import { Platform } from 'react-native';

import { usePermission } from '@/core/device';
import { fetchDocument, saveDocument } from '@/core/platform/documents';
import { useRequestState } from '@/core/query';
import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { useToast } from '@/design-system';

interface Credentials {
  authorization: string;
  subscriptionKey: string;
}

const noticeTime = 3000;
/** How long a notice fades out; another one shows only after it. */
const fading = 300;

/** Saves PDF documents of the network on the phone, or fetches them to be shown or shared. */
export function useDownloadFile(defaultAddress: string, { authorization, subscriptionKey }: Credentials) {
  const { createToast } = useToast();
  const { checkPermissions, requestPermission } = usePermission('storage');
  const [shareState, followShare] = useRequestState();
  const [downloadState, setDownloadState] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);

  const documentAt = (title: string, address = defaultAddress) => ({
    title,
    address,
    headers: { Authorization: authorization, 'Ocp-Apim-Subscription-Key': subscriptionKey },
  });

  const userGrantedStoragePermission = async (): Promise<boolean> => {
    const before = await checkPermissions();
    const answer = await requestPermission();
    if (!before || !answer) return false;
    // Who says no for now may still be asked by the system itself when the file is written.
    if (Platform.OS === 'android' && !before.granted) return !answer.blocked;
    return Platform.OS === 'ios' || answer.granted;
  };

  const getFileShareURL = (name: string, address?: string): Promise<string> =>
    followShare(() => fetchDocument(documentAt(name, address)));

  const download = async (title: string, address?: string): Promise<void> => {
    setDownloadState(loadingStatesEnum.PENDING);
    if (!(await userGrantedStoragePermission())) {
      setDownloadState(loadingStatesEnum.STAND_BY);
      createToast({ title: t('COMMON.NOT_PERMISSION_DOWNLOAD'), duration: 2000 });
      return;
    }
    const noticeEnds = Date.now() + noticeTime + fading;
    createToast({ title: t('COMMON.SAVING_DOCUMENT'), duration: noticeTime });
    try {
      await saveDocument(documentAt(title, address));
      createToast({ title: t('COMMON.DOCUMENT_SUCCESSFULLY_SAVED'), duration: noticeTime });
      setDownloadState(loadingStatesEnum.DONE);
    } catch (error) {
      setDownloadState(loadingStatesEnum.ERROR);
      // A quick failure comes while the first notice still shows; the member must hear of it all the same.
      const tell = () => createToast({ title: t('COMMON.ERROR_DOWNLOADING'), duration: noticeTime });
      setTimeout(tell, Math.max(0, noticeEnds - Date.now()));
      throw error;
    }
  };

  return {
    download,
    getFileShareURL,
    userGrantedStoragePermission,
    loading: {
      shareUrl: shareState === loadingStatesEnum.PENDING,
      download: downloadState === loadingStatesEnum.PENDING,
    },
    error: { shareUrl: shareState === loadingStatesEnum.ERROR, download: downloadState === loadingStatesEnum.ERROR },
  };
}
