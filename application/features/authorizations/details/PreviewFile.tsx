import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { PdfFrame } from '@/core/platform/pdfFrame';
import { t } from '@/core/translations';
import { CustomHeader, FeedbackRequestError, Layout, Loading, useOwnRecord } from '@/design-system';
import { goBack } from '@/navigation/moves';

export interface AttachedFile {
  name: string;
  base64: string;
  isPdf: boolean;
}

/** An attached file, a document or a picture, which `goTo` carries. */
export function PreviewFile({ route: { params } }: { route: { params?: { carried?: string } } }) {
  const file = useOwnRecord<AttachedFile>(params);
  const [isShown, setIsShown] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const title = t('AUTHORIZATION_AND_SOLICITATIONS.FILE_PREVIEW.TITLE');
  if (!file) return null;
  return (
    <Layout
      disableScrollView
      backgroundColor="GRAY_20"
      header={<CustomHeader title={title} leftButtonAction={goBack} />}
    >
      {hasFailed ? (
        <FeedbackRequestError
          title={t('AUTHORIZATION_AND_SOLICITATIONS.FILE_PREVIEW.NOT_SHOWN')}
          subtitle={t('AUTHORIZATION_AND_SOLICITATIONS.FILE_PREVIEW.NOT_SHOWN_DESCRIPTION')}
        />
      ) : file.isPdf ? (
        <>
          {!isShown && <Loading text={t('COMMON.LOADING')} />}
          <PdfFrame
            base64={file.base64}
            title={file.name}
            onShown={() => setIsShown(true)}
            onFailed={() => setHasFailed(true)}
            style={[styles.picture, !isShown && styles.hidden]}
          />
        </>
      ) : (
        <Image
          accessible
          role="img"
          aria-label={file.name}
          source={{ uri: `data:image/jpeg;base64,${file.base64}` }}
          resizeMode="contain"
          onError={() => setHasFailed(true)}
          style={styles.picture}
        />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({ picture: { flex: 1, width: '100%' }, hidden: { opacity: 0 } });
