import { findSpecialty } from '../data/care';
import type { Member } from './types';

/** Whether the member may book this without asking first, and the reason in a number. */
export function authorization({ account, holder }: Member, code: string) {
  const refusal = findSpecialty(code)?.refusal;
  const isFamily = account.key === 'family';
  if (refusal === undefined || (code === '3' && isFamily)) return { autorizaAgendamento: true, cdRetorno: 0 };
  return { autorizaAgendamento: false, cdRetorno: code === '41' && isFamily && !holder ? 3 : refusal };
}
