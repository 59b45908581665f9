import { sharedNow } from '@/core/http';

import { ScheduleTypesEnum, type ScheduleItem } from '../services/records';
import { appointmentInstant } from './appointmentInstant';

/** What a list of appointments to come holds. */
export interface Completeness {
  /** Every kind could be read. */
  isWhole: boolean;
  /** No switch hides the surgeries. */
  withSurgeries: boolean;
}

/** Whether an appointment that such a list lacks was cancelled or moved. What has begun meanwhile is missing there too. */
export const provesGone = ({ isWhole, withSurgeries }: Completeness, schedule: ScheduleItem): boolean =>
  isWhole &&
  (withSurgeries || schedule.tipoConsulta !== ScheduleTypesEnum.SURGERY) &&
  !(appointmentInstant(schedule).getTime() <= sharedNow());
