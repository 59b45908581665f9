import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PdfFrame } from '@/core/platform/pdfFrame';
import { t } from '@/core/translations';
import { Button, CustomHeader, FeedbackRequestError, Layout, Loading } from '@/design-system';
import { carried, goBack } from '@/navigation/moves';

import { usePreviewPdfController } from './usePreviewPdfController';

interface Params {
  /** Without its ending. */
  filename?: string;
  carried?: string;
}

/** Shows a PDF document: `goTo(Screens.PREVIEW_PDF_FILE, undefined, { filename }, { base64 })`. */
export function PreviewPdfFile({ route: { params } }: { route: { params?: Params } }) {
  const document = carried<{ base64: string }>(params)?.base64;
  useEffect(() => {
    if (!document) goBack(); // gone after a reload
  }, [document]);
  return document ? <Preview base64={cleanBase64(document)} filename={params?.filename ?? 'documento'} /> : null;
}

/** A data address holds the bytes behind this beginning. */
const cleanBase64 = (text: string) => text.replace(/^data:application\/pdf;base64,/, '');

function Preview({ base64, filename }: { base64: string; filename: string }) {
  const { handleDownload, handleShare, isPendingDownload, isPendingShare } = usePreviewPdfController(base64, filename);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  return (
    <Layout
      disableScrollView
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('PREVIEW_PDF_FILE.HEADER')} leftButtonAction={goBack} />}
      footer={
        <View style={styles.buttons}>
          <Button mode="outlined" icon="download" loading={isPendingDownload} onPress={handleDownload}>
            {t('PREVIEW_PDF_FILE.PDF_DOWNLOAD')}
          </Button>
          <Button mode="outlined" icon="access-phone" loading={isPendingShare} onPress={handleShare}>
            {t('PREVIEW_PDF_FILE.SHARE_FILE')}
          </Button>
        </View>
      }
    >
      {state === 'loading' && <Loading text={t('COMMON.LOADING')} />}
      {state === 'failed' ? (
        <FeedbackRequestError onRetry={() => setState('loading')} />
      ) : (
        <PdfFrame
          base64={base64}
          title={t('PREVIEW_PDF_FILE.HEADER')}
          onShown={() => setState('shown')}
          onFailed={() => setState('failed')}
          style={[styles.document, state === 'loading' && styles.hidden]}
        />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16 },
  document: { flex: 1 },
  hidden: { opacity: 0 },
});
