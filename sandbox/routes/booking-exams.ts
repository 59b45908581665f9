// Exams: what, where, when, and the booking itself.
import { examTypes, findExam } from '../data/care';
import { neighbourhoodsOf, streetOf, unitsAround, unitsIn, type Clinic } from '../data/clinics';
import { findPlace, plain } from '../data/places';
import { brazilianMinute } from '../frame/dates';
import { rightCode } from '../frame/identify';
import { answer, area, listed, needs, text, type MemberCall } from '../frame/route';
import { bookHour, freeDays, freeHours } from '../members/agenda';
import { findToCome, type Appointment } from '../members/book';

const unitRecord = (unit: Clinic) => ({
  codigo: Number(unit.code),
  nome: unit.name,
  nuTelefone: unit.phones.join('/'),
  logradouro: streetOf(unit),
  numero: unit.number,
  complemento: unit.complement,
  bairro: unit.neighbourhood,
  nmCidade: unit.city,
  cdUf: unit.state,
  cep: unit.postalCode,
  latitude: unit.latitude,
  longitude: unit.longitude,
});

const offerOf = ({ cdTipoExame, cdPrestadorJuridico }: Record<string, unknown>) => ({
  care: 'exam' as const,
  code: text(cdTipoExame),
  clinic: text(cdPrestadorJuridico),
});

/** One unit writes its hours with the day in front. */
const written = (time: Date, unit = '') => {
  const [day, hour] = brazilianMinute(time).split(' ');
  return unit === '703' ? `${day}T${hour}:00` : hour;
};

function bookExam(call: MemberCall, replaced?: Appointment) {
  const { body } = call;
  if (findExam(text(body.cdTipoExame))?.deadEnd) return undefined;
  const [, hour = text(body.horarioAgendamento)] = /T(\d\d:\d\d)/.exec(text(body.horarioAgendamento)) ?? [];
  return bookHour(
    call,
    {
      ...offerOf(body),
      professional: text(body.cdPrestadorFisico),
      time: `${text(body.dtAgendamento)} ${hour}`,
      phone: text(body.nuCelular) || replaced?.phone,
    },
    replaced,
  );
}

const wish = 'cdPrestadorJuridico cdPrestadorFisico dtAgendamento horarioAgendamento cdTipoExame cdPontoEntrada';
const gone = answer(422, { detail: 'Horário indisponível. Escolha outro horário.' });

export default area({
  access: {
    // One way into a booking names these differently.
    'GET /v1/booking-flow/exams/exam-type-location': ({ query }) => {
      const city = query.cityName ?? query.nmCidade;
      const gender = query.gender ?? query.sexo;
      if (!city || !gender) return answer(400, { detail: 'Falta: cityName, gender.' });
      const place = findPlace(city, query.stateCode ?? query.cdUf);
      if (!place || neighbourhoodsOf('exam', place).length === 0) return undefined;
      return {
        tiposExames: examTypes
          .filter(({ forWomen }) => !forWomen || gender.startsWith('F'))
          .map(({ code, name, procedure, preparation, authorization }) => ({
            cdTipoExame: Number(code),
            dsTipoExame: name,
            cdProcedimento: procedure,
            flAutorizacao: Boolean(authorization),
            flPreparo: Boolean(preparation),
            dsPreparo: preparation ?? null,
          })),
      };
    },
    'GET /v1/booking-flow/exams/authorization': needs('cdTipoExame cdPontoEntrada', ({ query }) =>
      findExam(query.cdTipoExame ?? '')?.authorization === 'refused'
        ? answer(422, { detail: 'Este exame precisa de autorização.' })
        : { sucesso: true },
    ),
    'POST /v1/booking-flow/exams/prepassword': needs('cdPontoEntrada cdTipoExame preSenhaAutorizada', ({ body }) =>
      body.preSenhaAutorizada === rightCode ? { sucesso: true } : answer(404, { detail: 'Senha não encontrada.' }),
    ),
    'POST /v1/booking-flow/exams/password': needs('cdPontoEntrada cdTipoExame senhaAutorizada', ({ body }) =>
      body.senhaAutorizada === '7654321' ? undefined : answer(404, { detail: 'Senha não encontrada.' }),
    ),

    'GET /v1/geolocation/available-neighborhood-exam': needs('cdTipoExame cdUf nmLocal nmTipoLocal', ({ query }) => {
      const place = findPlace(query.nmLocal, query.cdUf);
      return listed(place ? neighbourhoodsOf('exam', place) : [], (found) => ({
        content: found.map(({ name, city, state }) => ({ district: name, city, state })),
      }));
    }),
    'GET /v1/booking-flow/exams/provider-location': needs('cityName typeLocalName examType', ({ query }) => {
      const { examType = '', distance = 0, districtNames } = query;
      const place = findPlace(query.cityName, query.stateCode);
      if (!place) return undefined;
      const around = unitsAround('exam', place, examType);
      const here = around.length > 0 ? [] : unitsIn('exam', place, examType);
      const wanted = districtNames?.split(',').map(plain);
      const chosen = here.filter(({ neighbourhood }) => wanted?.includes(plain(neighbourhood)) ?? true);
      const near = [...here, ...around].filter((unit) => unit.distance <= Number(distance));
      const record = (unit: Clinic) => ({
        ...unitRecord(unit),
        distancia: unit.distance,
        nmBairroOrigem: districtNames?.split(',')[0] ?? 'CENTRO',
        nmCidadeOrigem: place.city,
      });
      return listed([...chosen, ...near], () => ({
        unidadesPorLocal: chosen.map(record),
        unidadesPorRaio: Number(distance) > 0 ? near.map(record) : [],
      }));
    }),

    'GET /v1/booking-flow/exams/dates': needs(
      'cdTipoExame cdPrestadorJuridico cdProcedimento cdPontoEntrada',
      ({ state, query }) =>
        findExam(query.cdTipoExame ?? '')?.deadEnd === 'no days' ? undefined : listed(freeDays(state, offerOf(query))),
    ),
    'GET /v1/booking-flow/exams/available-times': needs(
      'cdTipoExame cdPrestadorJuridico dtData cdPontoEntrada',
      ({ state, query }) =>
        listed(freeHours(state, offerOf(query), query.dtData, query.filtroTurno), (found) => ({
          horariosDisponiveis: found.map(({ code, name, times }) => ({
            cdPrestadorFisico: code,
            nmPrestadorFisico: name,
            horariosDisponiveis: times.map((time) => written(time, query.cdPrestadorJuridico)),
          })),
        })),
    ),

    'POST /v1/booking-flow/exams/book': needs(`${wish} nuIdade`, (call) => {
      const made = bookExam(call);
      return made ? { nuProtocolo: made.protocol, dsDescricao: made.advice } : gone;
    }),
    'POST /v1/booked-flow/exams/reschedule': needs(`nuExame scheduleData ${wish}`, (call) => {
      const replaced = findToCome(call.member, 'exams', call.body.nuExame);
      if (!replaced) return answer(422, { detail: 'Exame não encontrado.' });
      const made = bookExam(call, replaced);
      return made ? { reagendamentoExame: { protocoloAgendamento: made.protocol } } : gone;
    }),
  },
});
