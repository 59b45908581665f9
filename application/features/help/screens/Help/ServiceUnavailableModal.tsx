import { t, Trans } from '@/core/translations';
import { MessageDialog, Text } from '@/design-system';

/** Says when written messages are taken. */
export function ServiceUnavailableModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('HELP.SERVICE_UNAVAILABLE_MODAL.TITLE')}
      text={<Trans i18nKey="HELP.SERVICE_UNAVAILABLE_MODAL.DESCRIPTION" components={{ 1: <Text weight={600} /> }} />}
      onDismiss={onClose}
      button={t('COMMON.GO_BACK')}
    />
  );
}
