import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';
import { goHome } from '@/navigation/moves';

/** Tells members that they are already waiting for an appointment of this specialty. */
export function AlreadyRequestScheduleModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('REQUEST_SCHEDULE.YOU_ALREADY_HAVE_SCHEDULE')}
      text={t('REQUEST_SCHEDULE.AS_SOON_AS_THERE_IS_AVAILABILITY')}
      onDismiss={onClose}
    >
      <Button
        mode="contained"
        onPress={() => {
          onClose();
          goHome();
        }}
      >
        {t('COMMON.BACK_TO_HOME')}
      </Button>
      <Button mode="outlined" onPress={onClose}>
        {t('COMMON.CLOSE')}
      </Button>
    </MessageDialog>
  );
}
