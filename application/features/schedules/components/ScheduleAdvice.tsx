import { useRef } from 'react';

import { t } from '@/core/translations';
import { Alert, type BottomDrawerHandle } from '@/design-system';

import { useIsRoomOpen } from '../rules/timeWindows';
import { ScheduleTypesEnum, type ScheduleItem } from '../services/records';
import { SurgeryPreparationDrawer } from './SurgeryPreparationDrawer';

interface ScheduleAdviceProps {
  schedule: ScheduleItem;
  openOrientationModal?: (schedule: ScheduleItem) => void;
}

/** What to bear in mind before an appointment of this kind. */
export function ScheduleAdvice({ schedule, openOrientationModal }: ScheduleAdviceProps) {
  const preparation = useRef<BottomDrawerHandle>(null);
  const isRoomOpen = useIsRoomOpen(schedule);
  switch (schedule.tipoConsulta) {
    case ScheduleTypesEnum.EXAM: {
      const textLink = openOrientationModal && {
        text: t('COMMON.SEE_ORIENTATIONS'),
        onPress: () => openOrientationModal(schedule),
      };
      return <Alert textSize={14} text={t('COMMON.ALERT_EXAM_ATTENTION')} textLink={textLink} />;
    }
    case ScheduleTypesEnum.TELECONSULTATION: {
      const key = isRoomOpen ? 'MY_SCHEDULE.TELECONSULTATION_RELEASED' : 'COMMON.SHORT_TELECONSULTATION_ALERT';
      return <Alert textSize={14} text={t(key)} />;
    }
    case ScheduleTypesEnum.SURGERY: {
      const textLink = { text: t('COMMON.SEE_PREPARATION_GUIDE'), onPress: () => preparation.current?.open() };
      return (
        <>
          <Alert textSize={14} text={t('COMMON.SURGERY_PREPARATION_ALERT')} textLink={textLink} />
          <SurgeryPreparationDrawer modalRef={preparation} onClose={() => preparation.current?.close()} />
        </>
      );
    }
    default:
      return null;
  }
}
