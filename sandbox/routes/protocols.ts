import { brazilianDay, brazilianMinute, inDays, readDay } from '../frame/dates';
import { answer, area } from '../frame/route';
import type { Member } from '../members/types';

interface Protocol {
  number: number;
  kind: 'SAC' | 'OUVIDORIA' | 'FINANCEIRO' | 'REDE';
  reason: [number, string];
  at: Date;
  closedAt?: Date;
  note?: string;
  /** What happened, newest first. */
  trail?: [string, Date][];
}

function protocols({ account }: Member): Protocol[] {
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
}

const register = ({ number }: Protocol) => number + 4000;

export default area({
  access: {
    'GET /v1/protocols-flow/consult-protocols': ({ member, query }) => {
      const [first, last] = [query.initialDate, query.finalDate].map((day) => readDay(day ?? '')?.getTime());
      if (!first || !last) return answer(400, { detail: 'Informe o período.' });
      const found = protocols(member).filter(({ at }) => {
        const day = readDay(brazilianDay(at))?.getTime() ?? 0;
        return day >= first && day <= last;
      });
      if (found.length === 0) return undefined;
      return {
        protocolos: found.map((protocol, index) => ({
          registro: protocol.number,
          // The same number comes as a text now and then.
          nuRegistro: index === 0 ? String(register(protocol)) : register(protocol),
          tipoProtocolo: protocol.kind,
          motivo: protocol.reason[0],
          motivoDescricao: protocol.reason[1],
          statusDescricao: protocol.closedAt ? 'Concluída' : 'EM ANDAMENTO',
          dtAtendimento: brazilianMinute(protocol.at),
          dtEncerramento: protocol.closedAt ? brazilianMinute(protocol.closedAt) : '',
          observacao: protocol.note ?? '',
        })),
      };
    },

    'GET /v1/protocols-flow/consult-protocols/track': ({ member, query }) => {
      const trail = protocols(member).find((protocol) => String(register(protocol)) === query.registerNumber)?.trail;
      return trail && { trilha: trail.map(([dsTrilha, at]) => ({ dsTrilha, dtRegistro: brazilianMinute(at) })) };
    },
  },
});
