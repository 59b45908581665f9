import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';

interface Props {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

interface ConfirmModalProps extends Props {
  title: string;
  description: string;
  action: string;
  isLoading?: boolean;
}

function ConfirmModal({
  visible,
  onClose,
  onConfirm,
  title,
  description,
  action,
  isLoading = false,
}: ConfirmModalProps) {
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="confirm"
      heading={title}
      text={description}
      onDismiss={onClose}
    >
      <Button mode="contained" loading={isLoading} onPress={onConfirm}>
        {action}
      </Button>
      <Button mode="outlined" disabled={isLoading} onPress={onClose}>
        {t('COMMON.CANCEL')}
      </Button>
    </MessageDialog>
  );
}

export const DeleteConfirmModal = (props: Props & { isLoading: boolean }) => (
  <ConfirmModal
    title={t('FAVORITE_LOCATIONS.DELETE_CONFIRM_MODAL.TITLE')}
    description={t('FAVORITE_LOCATIONS.DELETE_CONFIRM_MODAL.DESCRIPTION')}
    action={t('COMMON.DELETE')}
    {...props}
  />
);

/** The address of the profile is changed in the profile. */
export const EditDefaultAddressModal = (props: Props) => (
  <ConfirmModal
    title={t('FAVORITE_LOCATIONS.EDIT_DEFAULT_ADDRESS_MODAL.TITLE')}
    description={t('FAVORITE_LOCATIONS.EDIT_DEFAULT_ADDRESS_MODAL.DESCRIPTION')}
    action={t('COMMON.EDIT')}
    {...props}
  />
);
