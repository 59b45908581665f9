import { inDays } from '../frame/dates';
import { kept } from '../frame/route';
import type { Member } from './types';

export interface Referral {
  protocol: string;
  kind: 'EXAME' | 'CIRURGIA' | 'CONSULTA';
  name: string;
  code: string;
  status: 'LIBERADO' | 'PENDENTE' | 'CONCLUIDO' | 'INDEFERIDO';
  askedFor: Date;
  /** The answer leaves it out. */
  isUndated?: boolean;
  hasProvider?: boolean;
}

const referral = (
  status: Referral['status'],
  days: number,
  kind: Referral['kind'],
  name: string,
  code: string,
  more?: Partial<Referral>,
): Referral => ({
  protocol: `60${code}`,
  kind,
  name,
  code,
  status,
  askedFor: inDays(-days),
  hasProvider: true,
  ...more,
});

/** What the member was referred to, the newest first. */
export const referrals = kept(({ account }: Member): Referral[] => {
  if (account.key === 'companyInDefault') {
    return [referral('LIBERADO', 4, 'CONSULTA', 'CONSULTA COM CARDIOLOGISTA', '50000012')];
  }
  if (account.key !== 'everyday') return [];
  return [
    referral('LIBERADO', 3, 'EXAME', 'ECOCARDIOGRAMA', '40901106'),
    referral('LIBERADO', 8, 'CIRURGIA', 'FACECTOMIA COM IMPLANTE', '30306027'),
    referral('LIBERADO', 9, 'CONSULTA', 'CONSULTA COM FISIOTERAPEUTA', '50000144', { hasProvider: false }),
    referral('PENDENTE', 12, 'EXAME', 'RESSONÂNCIA DO JOELHO', '41101316'),
    referral('PENDENTE', 13, 'CONSULTA', 'CONSULTA COM ORTOPEDISTA', '50000200', { isUndated: true }),
    // Two procedures of one protocol.
    referral('PENDENTE', 20, 'EXAME', 'HEMOGRAMA COMPLETO', '40304361', { protocol: '6070707' }),
    referral('PENDENTE', 20, 'EXAME', 'GLICEMIA', '40302040', { protocol: '6070707' }),
    referral('CONCLUIDO', 40, 'EXAME', 'MAPA DE PRESSÃO', '20102038'),
    referral('INDEFERIDO', 55, 'CIRURGIA', 'RINOPLASTIA', '30501369'),
    referral('CONCLUIDO', 70, 'EXAME', 'HOLTER 24 HORAS', '20102011'),
    referral('INDEFERIDO', 85, 'CONSULTA', 'CONSULTA COM NUTRICIONISTA', '50000560'),
    // Older than what the app asks for.
    referral('PENDENTE', 100, 'EXAME', 'ERGOMETRIA', '40101037'),
  ];
});
