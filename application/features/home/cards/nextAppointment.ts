import { sharedNow } from '@/core/http';
import { t } from '@/core/translations';
import type { IconName } from '@/design-system';

/** An appointment as `ScheduleNextAppointment` shows it. */
export interface AppointmentData {
  /** "saude", "odonto", "exame" or "teleconsulta" */
  type: string;
  date: Date;
  physicalProvider: string;
  specialty: string;
  legalProvider: string;
  scheduleCode: string | number;
  nmTipoExame?: string;
  /** How to prepare for an exam. */
  dsDescricao?: string;
  /** The teleconsultation's room. */
  urlconsulta?: string;
}

interface Look {
  theme: 'primary' | 'orange' | 'tertiary';
  icon: IconName;
  advice?: () => string;
}

const health: Look = { theme: 'primary', icon: 'stethoscope' };

export const NEXT_SCHEDULE_INFO: Record<string, Look> = {
  odonto: { theme: 'orange', icon: 'tooth-outline' },
  exame: { theme: 'tertiary', icon: 'needle', advice: () => t('COMMON.EXAM_NEED_FOLLOW_GUIDELINES') },
  teleconsulta: {
    theme: 'primary',
    icon: 'remember-me-filled',
    advice: () => t('COMMON.NOTIFICATION_ON_DAY_TELECONSULTATION', { additionalText: '' }),
  },
  saude: health,
};

export const lookOf = (type: string): Look => NEXT_SCHEDULE_INFO[type] ?? health;

const TWENTY_MINUTES = 1_200_000;

/** A teleconsultation can be entered from twenty minutes before it begins. */
export const isRoomOpen = ({ type, date }: AppointmentData, now = sharedNow()) =>
  type === 'teleconsulta' && date.getTime() - now < TWENTY_MINUTES;

/** The advice stands behind its heading, on a line of its own; what follows a second colon is left out. */
export function adviceText(description = ''): string {
  const [heading = '', advice] = description.split(':');
  return advice === undefined ? description : `${heading}:\n${advice}`;
}
