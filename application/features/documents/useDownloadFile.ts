import { useRequestState } from '@/core/query';
import { writeCopy } from '@/core/platform/copies';
import { loadingStatesEnum } from '@/core/vocabulary';

import { getDocument } from './getDocument';
import { fileNameOf } from './kinds';
import { useDocuments } from './useDocuments';

/** For documents behind plain links: saves them, or fetches them to be shown or shared. */
export function useDownloadFile(defaultAddress = '') {
  const { save, userGrantedStoragePermission } = useDocuments();
  const [shareState, followShare] = useRequestState();
  const [downloadState, followDownload] = useRequestState();

  const getFileShareURL = (name: string, link = defaultAddress): Promise<string> =>
    followShare(async () => writeCopy(await getDocument({ link }), fileNameOf('document', name)));

  /** Fails once the member has been told. */
  const download = (title: string, link = defaultAddress): Promise<void> =>
    followDownload(async () => {
      if ((await save({ source: { link }, name: title })) === 'failed') throw new Error('The document was not saved');
    });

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
