import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';

interface Props {
  visible: boolean;
  onAccept: () => void;
  onKeep: () => void;
}

/** Tells the member that they can have a teleconsultation much sooner than the visit. */
export function RemoteOffer({ visible, onAccept, onKeep }: Props) {
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('SCHEDULE.TELECONSULTATION_OPTION_MODAL.SCHEDULE_YOUR_APPOINTMENT_IN_ADVANCE')}
      text={t('SCHEDULE.TELECONSULTATION_OPTION_MODAL.WE_FOUND_TELECONSULTATION_OPTIONS')}
    >
      <Button mode="contained" onPress={onAccept}>
        {t('SCHEDULE.TELECONSULTATION_OPTION_MODAL.VIEW_AVAILABLE_SCHEDULES')}
      </Button>
      <Button mode="outlined" onPress={onKeep}>
        {t('SCHEDULE.TELECONSULTATION_OPTION_MODAL.MAINTAIN_IN_PERSON_CONSULTATION')}
      </Button>
    </MessageDialog>
  );
}
