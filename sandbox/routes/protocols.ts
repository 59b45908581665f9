/*
 * Lists a member's protocols within a period and shows the trail of one of them. The two routes
 * are tied by the register number, which the list hands out and the trail route expects back.
 */
import { brazilianDay, brazilianMinute, readDay } from '../frame/dates';
import { answer, area } from '../frame/route';
import { protocols, type Protocol } from '../members/protocols';

/**
 * Derived, not stored: protocol 17 has register 4017. Both routes must use it.
 */
const register = ({ number }: Protocol) => number + 4000;

export default area({
  access: {
    'GET /v1/protocols-flow/consult-protocols': ({ member, query }) => {
      const [first, last] = [query.initialDate, query.finalDate].map((day) => readDay(day ?? '')?.getTime());
      if (!first || !last) return answer(400, { detail: 'Informe o período.' });
      const found = protocols(member).filter(({ at }) => {
        // Writing the moment as a day and reading it back drops the hour, so a protocol opened in
        // the afternoon of the final day still falls within the period.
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
      // Compared as text, since the query brings text.
      const trail = protocols(member).find((protocol) => String(register(protocol)) === query.registerNumber)?.trail;
      // Undefined when no protocol has that register or it has no trail.
      return trail && { trilha: trail.map(([dsTrilha, at]) => ({ dsTrilha, dtRegistro: brazilianMinute(at) })) };
    },
  },
});
