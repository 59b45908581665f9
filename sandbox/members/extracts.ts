// What each contract's members used in a month, and what they paid for it.
import { brazilianDay } from '../frame/dates';
import type { Member, Plan } from './types';

const service = (servico: string, procedimentoRealizado: string, nomePrestador: string, cents: number, more = {}) => ({
  servico,
  procedimentoRealizado,
  nomePrestador,
  cents,
  qtAutorizado: 1,
  tipoAtendimento: 'Eletivo',
  ...more,
});
type Use = ReturnType<typeof service> & { lastDay?: number };

const consultation = service('SAUDE', 'CONSULTA EM CONSULTORIO', 'CLINICA SELVAN ALDEOTA', 3500);
const everyKind: Use[] = [
  consultation,
  service('EXAME', 'HEMOGRAMA COMPLETO', 'LABORATORIO SELVAN', 820, { qtAutorizado: 2, lastDay: 2 }),
  service('TELECONSULTA', 'TELECONSULTA CLINICO GERAL', 'SELVAN DIGITAL', 1500, { tipoAtendimento: 'Urgencia' }),
  service('ODONTO', 'RESTAURACAO EM RESINA', 'SELVAN ODONTO MEIRELES', 2790, {
    cdRegiao: '36',
    cdFace: 'OM',
    lastDay: 2,
  }),
];

/** How many months lie between a month and this one; less than none for those to come. */
const monthsAgo = (year: number, month: number) => {
  const [, thisMonth = 0, thisYear = 0] = brazilianDay(new Date()).split('/').map(Number);
  return (thisYear - year) * 12 + thisMonth - month;
};

function usesOf({ account, plan, holder }: Member, ago: number): Use[] {
  if (ago < 0 || ago > 5 || plan.cancelledOn) return [];
  if (account.key === 'everyday') return ago === 0 ? everyKind : [consultation];
  if (account.key === 'family' && ago === 1) return holder ? [] : [consultation];
  // Each contract has an amount of its own, so that nobody's can be taken for another's.
  return [{ ...consultation, cents: 3000 + (Number(plan.contract) % 10000) }];
}

const written = (cents: number) => `R$ ${(cents / 100).toLocaleString('pt-BR', { minimumFractionDigits: 2 })}`;
const sum = (uses: Use[]) => uses.reduce((total, { cents }) => total + cents, 0);

/** A month's uses by each member; nothing for a month without any. */
export function extractOf(plan: Plan, year: number, month: number) {
  const members = plan.members.map((member) => ({ member, uses: usesOf(member, monthsAgo(year, month)) }));
  if (members.every(({ uses }) => uses.length === 0)) return undefined;
  const day = (number: number) => `${String(number).padStart(2, '0')}/${String(month).padStart(2, '0')}/${year}`;
  return {
    total: written(sum(members.flatMap(({ uses }) => uses))),
    members: members.map(({ member, uses }) => ({
      member,
      total: written(sum(uses)),
      uses: uses.map(({ cents, lastDay, ...others }) => ({
        ...others,
        dataEvento: day(1),
        dataEventoFim: lastDay && day(lastDay),
        valorParticipacao: written(cents),
      })),
    })),
  };
}
