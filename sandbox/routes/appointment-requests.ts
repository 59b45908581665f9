// Who finds no appointment may wait to be called.
import { findSpecialty } from '../data/care';
import { area, answer, needs, text } from '../frame/route';
import { openProtocol } from '../members/protocols';
import { queue } from '../members/queue';

export default area({
  access: {
    'GET /v1/booking-flow/health/queue-permission': needs(
      'entryPointCode specialtyCode typeLocalName unitFedaration city location',
      ({ member, query: { specialtyCode = '' } }) => ({
        permiteRegistro: findSpecialty(specialtyCode)?.hasQueue ?? false,
        jaExisteSolicitacao: queue(member).has(specialtyCode),
      }),
    ),
    'GET /v1/booking-flow/health/open-scheduling': needs('userCode specialtyCode', ({ member, query }) =>
      queue(member).has(query.specialtyCode ?? '') ? { possuiSolicitacao: true } : undefined,
    ),
    'POST /v1/booking-flow/health/entry-queue': needs(
      'specialtyCode entryPointCode stateCode cityName mobile phoneNumber email shiftException acceptsTele acceptsWhatsappContact anyDayTime',
      ({ member, body }) => {
        const specialty = findSpecialty(text(body.specialtyCode));
        if (!specialty?.hasQueue || queue(member).has(specialty.code))
          return answer(422, { detail: 'Solicitação não permitida.' });
        queue(member).add(specialty.code);
        return { protocolo: openProtocol(member, 'REDE', [57, `Solicitação de consulta: ${specialty.name}`]) };
      },
    ),
  },
});
