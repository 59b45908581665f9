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

/** The channel code of the app, which the back end asks for in most booking, exam and hospital-stay requests. */
export function returnCdPontoEntrada() {
  return Platform.OS === 'ios' ? '2003' : '3001';
}
