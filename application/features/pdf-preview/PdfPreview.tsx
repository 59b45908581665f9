import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PdfFrame } from '@/core/platform/pdfFrame';
import { SendError } from '@/core/reporting';
import { t } from '@/core/translations';
import { toBase64 } from '@/core/utils';
import { Button, CustomHeader, FeedbackRequestError, Layout, Loading } from '@/design-system';
import { getDocument, useDocuments, type MemberDocument } from '@/features/documents';
import { goBack } from '@/navigation/moves';

export interface PdfPreviewProps {
  document: MemberDocument;
  title?: string;
  /** Where the document does not come, in place of the usual words. With `onRetry` also where it can't be shown. */
  failure?: { title?: string; subtitle?: string; buttonText?: string; onRetry?: () => void };
  onSavePress?: () => void;
  /** After a document that could not be saved or shared; the member has been told. */
  onFailed?: () => void;
}

/**
 * Loads a PDF document and shows it, with the buttons that save and share it. If only another app can show it, as with
 * a password, they still work.
 */
export function PdfPreview({ document, title, failure, onSavePress, onFailed }: PdfPreviewProps) {
  const { save, share, isSaving, isSharing } = useDocuments();
  const [tries, setTries] = useState(0);
  const [bytes, setBytes] = useState<Uint8Array<ArrayBuffer>>();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const base64 = useMemo(() => bytes && toBase64(bytes), [bytes]);

  useEffect(() => {
    let isCurrent = true;
    const fail = (error: unknown) => {
      SendError(error);
      if (isCurrent) setState('failed');
    };
    getDocument(document.source).then((got) => isCurrent && setBytes(got), fail);
    return () => {
      isCurrent = false;
    };
    // The document of an open screen stays the same, however often its record is made.
  }, [tries]); // oxlint-disable-line react/exhaustive-deps

  const isLeftAlone = state === 'failed' && failure?.onRetry !== undefined;
  const retry = () => {
    setBytes(undefined);
    setState('loading');
    setTries(tries + 1);
  };
  /** What is saved and shared is what the member sees. */
  const handOn = async (work: typeof share) => {
    if (bytes && (await work({ ...document, source: { bytes } })) === 'failed') onFailed?.();
  };
  const handleSave = () => {
    onSavePress?.();
    void handOn(save);
  };

  return (
    <Layout
      disableScrollView
      backgroundColor="GRAY_20"
      header={<CustomHeader title={title ?? t('PREVIEW_PDF_FILE.HEADER')} leftButtonAction={goBack} />}
      footer={
        bytes && !isLeftAlone ? (
          <View style={styles.buttons}>
            <Button mode="outlined" icon="download" loading={isSaving} onPress={handleSave}>
              {t('PREVIEW_PDF_FILE.PDF_DOWNLOAD')}
            </Button>
            <Button mode="outlined" icon="access-phone" loading={isSharing} onPress={() => void handOn(share)}>
              {t('PREVIEW_PDF_FILE.SHARE_FILE')}
            </Button>
          </View>
        ) : undefined
      }
    >
      {state === 'loading' && <Loading text={t('COMMON.LOADING')} />}
      {state === 'failed' && (
        <FeedbackRequestError
          onRetry={retry}
          {...(bytes && !isLeftAlone
            ? { title: t('PREVIEW_PDF_FILE.NOT_SHOWN'), subtitle: t('PREVIEW_PDF_FILE.NOT_SHOWN_DESCRIPTION') }
            : failure)}
        />
      )}
      {base64 && state !== 'failed' && (
        <PdfFrame
          base64={base64}
          title={title ?? t('PREVIEW_PDF_FILE.HEADER')}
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
