import { Platform } from 'react-native';

export const SchedulingType = {
  health: 'HEALTH',
  teleconsultation: 'TELECONSULTATION',
  odonto: 'ODONTO',
  exam: 'EXAM',
  urgency: 'URGENCY',
  script: 'SCRIPT',
} as const;
export type SchedulingType = (typeof SchedulingType)[keyof typeof SchedulingType];

/**
 * The code of the app as a channel. The back end asks for it in most requests about bookings, exams and stays in
 * hospital.
 */
export function returnCdPontoEntrada() {
  return Platform.OS === 'ios' ? '2003' : '3001';
}
