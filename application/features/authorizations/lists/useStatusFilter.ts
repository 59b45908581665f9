import { useState } from 'react';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import { ALL, type Statuses } from './statuses';

// The names of the events tell of other statuses; those who count them know.
const eventOf: Partial<Record<string, string>> = {
  [ALL]: events.FILTER_ALL,
  REGISTRADO: events.FILTER_RELEASED,
  PENDENTE: events.FILTER_PENDING,
  CONCLUIDO: events.FILTER_REJECTED,
};

/** The status that a list shows, and the one touched in its drawer, which does not count yet. */
export function useStatusFilter(statuses: Statuses) {
  const [filter, setFilter] = useState({ applied: ALL, touched: ALL });
  return {
    ...filter,
    isOn: filter.applied !== ALL,
    options: [
      { value: ALL, label: t('COMMON.ALL') },
      ...Object.entries(statuses).map(([value, status]) => ({ value, label: status ? t(status.label) : value })),
    ],
    touch: (touched: string) => {
      const event = eventOf[touched];
      if (event) void RegisterEvent(event);
      setFilter({ ...filter, touched });
    },
    apply: () => setFilter({ ...filter, applied: filter.touched }),
    reset: () => setFilter({ applied: ALL, touched: ALL }),
  };
}
export type StatusFilter = ReturnType<typeof useStatusFilter>;
