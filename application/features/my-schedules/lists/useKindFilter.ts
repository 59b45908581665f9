import { useState } from 'react';

import { t, type TextKey } from '@/core/translations';
import { SchedulesFilterStatusEnum, type ScheduleItem } from '@/features/schedules';

const { ALL, HEALTH, TELECONSULTATION, ODONTO, EXAM, SURGERY, URGENCY } = SchedulesFilterStatusEnum;

const kinds: readonly [value: string, label: TextKey][] = [
  [ALL, 'COMMON.ALL'],
  [HEALTH, 'COMMON.HEALTH_CONSULTATION'],
  [TELECONSULTATION, 'SCHEDULE_HISTORY.ELETIVE_TELECONSULTATION'],
  [ODONTO, 'COMMON.DENTIST'],
  [EXAM, 'COMMON.EXAMS'],
  [SURGERY, 'COMMON.SURGERY'],
  [URGENCY, 'COMMON.DIGITAL_URGENCY'],
];

/** Narrows a list to one kind of appointment. A kind that is gone from the list narrows it no more. */
export function useKindFilter(schedules: readonly ScheduleItem[]) {
  const [chosen, setChosen] = useState<string>(ALL);
  const [touched, touch] = useState<string>(ALL);
  const options = kinds
    .filter(([value]) => value === ALL || schedules.some(({ tipoConsulta }) => tipoConsulta === value))
    .map(([value, label]) => ({ value, label: t(label) }));
  const there = (value: string) => (options.some((option) => option.value === value) ? value : ALL);
  const applied = there(chosen);
  return {
    options,
    touched: there(touched),
    touch,
    apply: () => setChosen(touched),
    reset: () => {
      setChosen(ALL);
      touch(ALL);
    },
    isOn: applied !== ALL,
    filtered: applied === ALL ? schedules : schedules.filter(({ tipoConsulta }) => tipoConsulta === applied),
  };
}
