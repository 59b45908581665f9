import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { takePhoto, type PickedFile } from '@/core/platform/pickers';
import { SendError } from '@/core/reporting';
import { t } from '@/core/translations';
import { CustomHeader, Layout, Modal, WarningAlert } from '@/design-system';
import { formatBytes } from '@/features/attachments';
import { carried } from '@/navigation/carried';
import { goBack } from '@/navigation/moves';

/** What the photo is shown with; `goTo` carries it. */
export interface TakenPhoto {
  attachedPhoto: PickedFile;
  onConfirmPhotoTaken: (saved: { name: string; formattedSize: string; fileSize?: number }) => void;
}

/** Lets the member look at a photo of a document, and take it once more. */
export function AddPhoto({ route: { params } }: { route: { params?: { carried?: string } } }) {
  const taken = carried<TakenPhoto>(params);
  const [retaken, setRetaken] = useState<PickedFile>();
  const photo = retaken ?? taken?.attachedPhoto;
  useEffect(() => {
    if (!taken) goBack(); // gone after a reload
  }, [taken]);
  if (!taken || !photo) return null;

  const retake = () => takePhoto().then((another) => another && setRetaken(another), SendError);
  const save = () => {
    taken.onConfirmPhotoTaken({ name: photo.name, formattedSize: formatBytes(photo.size), fileSize: photo.size });
    goBack();
  };
  return (
    <Layout
      disableScrollView
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('COMMON.ADD_PHOTO')} leftButtonAction={goBack} />}
      footer={
        <Modal.FooterActionsRow>
          <Modal.FooterActionButton mode="outlined" icon="camera-alt-filled" onPress={() => void retake()}>
            {t('COMMON.REMAKE_PHOTO')}
          </Modal.FooterActionButton>
          <Modal.FooterActionButton mode="contained" icon="check-circle-filled" onPress={save}>
            {t('COMMON.SAVE')}
          </Modal.FooterActionButton>
        </Modal.FooterActionsRow>
      }
    >
      <View style={styles.content}>
        <WarningAlert type="info" noMarginTop description={t('AUTHORIZATION_AND_SOLICITATIONS.CHECK_ALL_DOCUMENTS')} />
        <Image
          accessible
          role="img"
          aria-label={photo.name}
          source={{ uri: photo.uri }}
          resizeMode="contain"
          style={styles.photo}
        />
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, gap: 16, padding: 16 }, photo: { flex: 1, width: '100%' } });
