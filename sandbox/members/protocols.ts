import { inDays } from '../frame/dates';
import { kept } from '../frame/route';
import type { Member } from './types';

export interface Protocol {
  number: number;
  kind: 'SAC' | 'OUVIDORIA' | 'FINANCEIRO' | 'REDE';
  reason: [number, string];
  at: Date;
  closedAt?: Date;
  note?: string;
  /** What happened, newest first. */
  trail?: [string, Date][];
}

/** What a member has asked for, newest first. */
export const protocols = kept(({ account }: Member): Protocol[] => {
  if (account.key !== 'everyday') return [];
  return [
    {
      number: 900101,
      kind: 'SAC',
      reason: [1, 'Dúvida sobre cobertura'],
      at: inDays(-2, { hour: 14, minute: 30 }),
      closedAt: inDays(-1, { hour: 9 }),
      trail: [
        ['SOLICITAÇÃO CONCLUÍDA', inDays(-1, { hour: 9 })],
        ['EM ANÁLISE PELA EQUIPE', inDays(-2, { hour: 16 })],
        ['SOLICITAÇÃO RECEBIDA', inDays(-2, { hour: 14, minute: 30 })],
      ],
    },
    { number: 900102, kind: 'OUVIDORIA', reason: [2, 'Reclamação de atendimento'], at: inDays(-5, { hour: 10 }) },
    {
      number: 900103,
      kind: 'FINANCEIRO',
      reason: [3, 'Segunda via de boleto'],
      at: inDays(-5, { hour: 10 }),
      note: 'Boleto enviado para o e-mail do cadastro.',
    },
    {
      number: 900104,
      kind: 'REDE',
      reason: [56, 'Indisponibilidade de prestador'],
      at: inDays(-20, { hour: 11, minute: 15 }),
      trail: [
        ['BUSCANDO PRESTADOR NA SUA REGIÃO', inDays(-18, { hour: 8 })],
        ['SOLICITAÇÃO RECEBIDA', inDays(-20, { hour: 11, minute: 15 })],
      ],
    },
    {
      number: 900105,
      kind: 'REDE',
      reason: [12, 'Sugestão de credenciamento'],
      at: inDays(-40, { hour: 17, minute: 5 }),
      closedAt: inDays(-33, { hour: 12 }),
      note: 'Sugestão de um pediatra no bairro Benfica.',
    },
    {
      number: 900106,
      kind: 'SAC',
      reason: [8, 'Atualização de cadastro'],
      at: inDays(-200, { hour: 9, minute: 40 }),
      closedAt: inDays(-199, { hour: 10 }),
    },
  ];
});

/** Files what the member has just asked for under a number of its own. */
export function openProtocol(member: Member, kind: Protocol['kind'], reason: Protocol['reason']): string {
  const known = protocols(member);
  const number = Number(`${member.person.code}${String(known.length).padStart(3, '0')}`);
  known.unshift({ number, kind, reason, at: new Date() });
  return String(number);
}
