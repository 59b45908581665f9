import { useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { writeDocument } from '@/core/platform/documents';
import { saveFile, shareFile } from '@/core/platform/share';
import { SendError } from '@/core/reporting';
import { t } from '@/core/translations';
import { useToast } from '@/design-system';
import { Navigators, StartScreens } from '@/navigation/names';

const type = 'application/pdf';

/** Saves and shares a document that the app holds in memory. */
export function usePreviewPdfController(base64: string, filename: string) {
  const { createToast } = useToast();
  const [isPendingDownload, setIsPendingDownload] = useState(false);
  const [isPendingShare, setIsPendingShare] = useState(false);

  const run = async (work: () => Promise<void>, setIsPending: (isPending: boolean) => void, failure: string) => {
    setIsPending(true);
    try {
      await work();
    } catch (error) {
      SendError(error);
      createToast({ title: failure });
      showUnexpectedError({ navigator: Navigators.START_NAVIGATOR, screen: StartScreens.START });
    } finally {
      setIsPending(false);
    }
  };

  const write = () => writeDocument(base64, filename);
  const download = async () => {
    // Saved twice, it is there twice.
    const name = `${filename}_${Date.now()}.pdf`;
    const outcome = await saveFile({ uri: await write(), name, type }, filename);
    const isRefused = outcome === 'denied' || outcome === 'blocked';
    createToast({ title: t(isRefused ? 'COMMON.NOT_PERMISSION_DOWNLOAD' : 'COMMON.DOCUMENT_SUCCESSFULLY_SAVED') });
  };
  const share = async () => {
    await shareFile({ uri: await write(), name: `${filename}.pdf`, type }, `${t('COMMON.SHARE')} ${filename}`);
  };

  return {
    handleDownload: () => void run(download, setIsPendingDownload, t('COMMON.ERROR_DOWNLOADING')),
    handleShare: () => void run(share, setIsPendingShare, t('COMMON.ERROR_SHARING')),
    isPendingDownload,
    isPendingShare,
  };
}
