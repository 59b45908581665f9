import { useAuth } from '@/core/session';
import { t, type TextKey } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { CustomHeader, Layout, useOwnRecord } from '@/design-system';
import { AppointmentSummary, HeaderFeedback, personOf } from '@/features/appointment-summary';
import { ScheduleTypesEnum, type ScheduleItem } from '@/features/schedules';
import { goBack } from '@/navigation/moves';

import { dateOf, iconOf } from '../details/summary';
import { isRemote } from './isRemote';
import { ScheduleFiles } from './ScheduleFiles';

const { HEALTH, URGENCY, TELECONSULTATION, SURGERY } = ScheduleTypesEnum;
const held: Partial<Record<string, TextKey>> = {
  [HEALTH]: 'COMPONENTS.SCHEDULE_HISTORY.STATUS.CONSULTED.HEALTH',
  [URGENCY]: 'COMPONENTS.SCHEDULE_HISTORY.STATUS.CONSULTED.URGENCY',
  [TELECONSULTATION]: 'COMPONENTS.SCHEDULE_HISTORY.STATUS.CONSULTED.TELECONSULTATION',
  [SURGERY]: 'COMPONENTS.SCHEDULE_HISTORY.STATUS.CONSULTED.SURGERY',
};

/** A past appointment, with what the professional issued. */
export function ScheduleHistoryDetails({ route }: { route: { params?: { carried?: string } } }) {
  const { selectedBeneficiary } = useAuth();
  const schedule = useOwnRecord<ScheduleItem>(route.params);
  if (!schedule) return null;
  const status = held[schedule.tipoConsulta ?? ''];
  return (
    <Layout
      backgroundColor="GRAY_20"
      scrollFab
      header={<CustomHeader title={t('MY_SCHEDULE.APPOINTMENT_DETAILS')} leftButtonAction={goBack} />}
    >
      {status && <HeaderFeedback title={t(status)} />}
      <AppointmentSummary
        date={dateOf(schedule)}
        provider={ConvertTitleCase(schedule.nmPrestadorFisico)}
        clinic={ConvertTitleCase(schedule.nmPrestadorJuridico)}
        specialty={ConvertTitleCase(schedule.dsEspecialidade)}
        specialtyIcon={iconOf(schedule)}
        isTelemedicine={isRemote(schedule)}
        isSurgery={schedule.tipoConsulta === SURGERY}
        protocol={schedule.nuProtocolo}
        {...personOf(selectedBeneficiary)}
        showTrevanse={false}
      />
      {isRemote(schedule) && <ScheduleFiles appointmentIdPublic={schedule.appointmentIdPublic ?? ''} />}
    </Layout>
  );
}
