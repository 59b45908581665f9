import { t } from '@/core/translations';

import type { IconName } from '../foundation/Icon';
import { Modal } from '../overlay/Modal';
import { MessageDialog, type MessageDialogProps } from './MessageDialog';

export type QuestionDialogProps = Omit<MessageDialogProps, 'children'> & {
  onConfirm: () => void;
  confirmIcon?: IconName;
  /** By the button that stays; without it the same as `onDismiss`. */
  onCancel?: () => void;
  cancelLabel?: string;
  cancelMode?: 'outlined' | 'text';
};

/** Asks before something is done or given up, with both answers side by side. */
export function QuestionDialog({
  onConfirm,
  confirmIcon,
  onCancel,
  cancelLabel = t('COMMON.CANCEL'),
  cancelMode = 'outlined',
  ...dialog
}: QuestionDialogProps) {
  return (
    <MessageDialog {...dialog}>
      <Modal.FooterActionsRow>
        <Modal.FooterActionButton mode={cancelMode} onPress={onCancel ?? dialog.onDismiss}>
          {cancelLabel}
        </Modal.FooterActionButton>
        <Modal.FooterActionButton mode="contained" icon={confirmIcon} onPress={onConfirm}>
          {t('COMMON.CONFIRM')}
        </Modal.FooterActionButton>
      </Modal.FooterActionsRow>
    </MessageDialog>
  );
}
