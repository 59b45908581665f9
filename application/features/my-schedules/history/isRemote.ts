import { ScheduleTypesEnum, type ScheduleItem } from '@/features/schedules';

/** Held at a distance: its documents come through the app. */
export const isRemote = ({ tipoConsulta }: ScheduleItem): boolean =>
  tipoConsulta === ScheduleTypesEnum.TELECONSULTATION || tipoConsulta === ScheduleTypesEnum.URGENCY;
