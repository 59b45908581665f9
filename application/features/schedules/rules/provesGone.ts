import { latestDate } from '@/core/device';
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

/** Visits are at the hour as written. For the back end it comes sooner than on a phone in the west of Brazil. */
const hasBegun = (schedule: ScheduleItem) => {
  const isRemote = schedule.tipoConsulta === ScheduleTypesEnum.TELECONSULTATION;
  return appointmentInstant(schedule).getTime() <= (isRemote ? sharedNow() : latestDate().getTime());
};

/**
 * Whether an appointment that is missing in such a list was certainly cancelled or moved. It may also be missing
 * because it has begun, or because the list isn't complete.
 */
export const provesGone = ({ isWhole, withSurgeries }: Completeness, schedule: ScheduleItem): boolean =>
  isWhole && (withSurgeries || schedule.tipoConsulta !== ScheduleTypesEnum.SURGERY) && !hasBegun(schedule);
