import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';
import { ChatRoomFlow } from '@/features/online-chat';
import { openGuide } from '@/features/procedure-search';
import { Navigators } from '@/navigation/names';

import { ChatButton } from '../../components/ChatButton';
import { useBooking } from '../../flow';

/** Helps members who don't find their neighbourhood in the list. */
export function NotFoundDialog({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const isExam = useBooking(({ schedulingType }) => schedulingType === 'EXAM');
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="confirm"
      heading={t('SCHEDULE.NEIGHBORHOOD_NOT_FOUND')}
      headingWeight={600}
      text={t('SCHEDULE.NEIGHBORHOOD_NOT_FOUND_LIST_CONSULT_SCHEDULE_EXAM')}
      onDismiss={onClose}
    >
      <Button
        mode="contained"
        onPress={() => {
          onClose();
          openGuide(Navigators.MEDICAL_GUIDE_NAVIGATOR);
        }}
      >
        {t('SCHEDULE.CONSULT_GUIDE')}
      </Button>
      {isExam ? (
        <ChatButton room={ChatRoomFlow.LOCATION_NO_FOUND_EXAM} onPress={onClose} />
      ) : (
        <ChatButton onOpened={onClose} />
      )}
    </MessageDialog>
  );
}
