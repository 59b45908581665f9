import { useState } from 'react';
import { View } from 'react-native';

import { t } from '@/core/translations';
import { createStyles, IconButton, LoadingModalV2, MessageDialog, Modal } from '@/design-system';

import { formatBytes, type Attachment } from '../rules/files';
import type { Attachments } from '../useAttachments';
import { FileRow } from './FileRow';

/** The files that the back end has; each can be removed, after a question. */
export function AttachmentList({ attachments }: { attachments: Attachments }) {
  const styles = useStyles();
  const { files, canRemove, isRemoving, remove } = attachments;
  const [asked, setAsked] = useState<Attachment>();
  const close = () => setAsked(undefined);
  if (files.length === 0 && !isRemoving) return null;
  return (
    <View style={styles.list}>
      {files.map((file) => (
        <FileRow
          key={file.code}
          look="stored"
          name={file.name}
          line={`${formatBytes(file.size)} • ${t('COMMON.CONCLUDE')}`}
        >
          {canRemove && (
            <IconButton
              icon="close-default"
              label={t('REIMBURSEMENT.FILE_UPLOAD.REMOVE', { name: file.name })}
              onPress={() => setAsked(file)}
            />
          )}
        </FileRow>
      ))}
      {asked && (
        <MessageDialog
          title={t('REIMBURSEMENT.DELETE_ATTACHMENT_MODAL.MODAL_TITLE')}
          iconType="info-filled"
          heading={t('REIMBURSEMENT.DELETE_ATTACHMENT_MODAL.TITLE')}
          text={t('REIMBURSEMENT.DELETE_ATTACHMENT_MODAL.DESCRIPTION')}
          onDismiss={close}
        >
          <Modal.FooterActionsRow>
            <Modal.FooterActionButton mode="outlined" onPress={close}>
              {t('COMMON.CANCEL')}
            </Modal.FooterActionButton>
            <Modal.FooterActionButton
              mode="outlined"
              variation="red"
              onPress={() => {
                close();
                remove(asked);
              }}
            >
              {t('COMMON.EXCLUDE')}
            </Modal.FooterActionButton>
          </Modal.FooterActionsRow>
        </MessageDialog>
      )}
      <LoadingModalV2 visible={isRemoving} text={t('COMMON.DELETING')} />
    </View>
  );
}

const useStyles = createStyles(() => ({ list: { gap: 8 } }));
