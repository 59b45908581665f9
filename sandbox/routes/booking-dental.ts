// Dental visits: what, where, when, and the booking itself.
import { dentalSpecialties } from '../data/care';
import { clinics, findClinic, unitsIn, type Clinic } from '../data/clinics';
import { findPlace, plain } from '../data/places';
import { brazilianMinute, brazilianTime } from '../frame/dates';
import { answer, area, listed, needs, text, type MemberCall } from '../frame/route';
import { bookHour, freeDays, freeHours } from '../members/agenda';
import { dentalAdvice, findToCome, type Appointment } from '../members/book';

const unitRecord = (unit: Clinic) => ({
  codigo: Number(unit.code),
  nome: unit.name,
  nuTelefone: unit.phones.join('/'),
  tpLogradouro: unit.kind,
  logradouro: unit.street,
  nmCidade: unit.city,
  bairro: unit.neighbourhood,
  cdUf: unit.state,
  cep: unit.postalCode,
  complemento: [unit.number, unit.complement].filter(Boolean).join(', '),
  pontoReferencia: unit.reference,
  latitude: unit.latitude,
  longitude: unit.longitude,
  cdAtendimentoAcessoEspecial: unit.isAdapted ? 'S' : 'T',
  distancia: unit.distance,
});

const addressRecord = (unit: Clinic) => ({
  cdTipoLogradouro: unit.kind,
  nmRuaEndereco: unit.street,
  nuEndereco: unit.number,
  dsComplEndereco: unit.complement,
  dsPontoReferencia: unit.reference,
  nmBairroEndereco: unit.neighbourhood,
  nmCidadeEndereco: unit.city,
  cdUfEndereco: unit.state,
  cdCepEmdereco: unit.postalCode,
});

const offerOf = ({ cdEspecialidade, cdPrestadorJuridico }: Record<string, unknown>) => ({
  care: 'dental' as const,
  code: text(cdEspecialidade),
  clinic: text(cdPrestadorJuridico),
});

function bookVisit(call: MemberCall, replaced?: Appointment) {
  const { body } = call;
  const part = text(body.cdSubEspecialidade);
  return bookHour(
    call,
    {
      ...offerOf(body),
      part: part === '0' ? '' : part,
      professional: text(body.cdPrestadorFisico),
      time: `${text(body.dtConsulta)} ${text(body.horarioConsulta)}`,
    },
    replaced,
  );
}

const wish =
  'cdEspecialidade cdPrestadorJuridico cdPrestadorFisico dtConsulta horarioConsulta cdPontoEntrada cdSubEspecialidade';
const refused = answer(422, { detail: 'Informações inválidas.' });

export default area({
  access: {
    'GET /v1/booking-flow/odonto/specialties': ({ query }) => {
      const city = findPlace(query.nmLocal ?? query.nmCidade, query.cdUf)?.city;
      const found = dentalSpecialties.filter((one) => !one.reach && (!one.city || one.city === city));
      return {
        especialidades: found.map(({ code, name, parts = {} }) => ({
          cdEspecialidade: Number(code),
          dsEspecialidade: name,
          subEspecialidades: Object.entries(parts).map(([part, dsSubEspecialidade]) => ({
            cdSubEspecialidade: Number(part),
            dsSubEspecialidade,
          })),
        })),
      };
    },

    'POST /v1/booking-flow/odonto/providers': needs(
      'cdEspecialidade cdSubEspecialidade cdAtendimentoAcessoEspecial incluirBairrosVizinhos',
      ({ body }) => {
        const place = findPlace(text(body.nmLocal) || text(body.nmCidade), text(body.cdUf));
        const wanted = (Array.isArray(body.filtroBairro) ? body.filtroBairro : []) as { bairro?: string }[];
        const farthest = Number(text(body.distancia) || Infinity);
        const found = (place ? unitsIn('dental', place) : []).filter(
          ({ neighbourhood, distance, isAdapted, network }) =>
            network === 'own' &&
            distance <= farthest &&
            (isAdapted || body.cdAtendimentoAcessoEspecial !== 'S') &&
            (wanted.length === 0 || wanted.some(({ bairro }) => plain(bairro) === plain(neighbourhood))),
        );
        return listed(found, () => ({ unidades: found.map(unitRecord) }));
      },
    ),

    'GET /v1/booking-flow/odonto/dates': needs(
      'cdEspecialidade cdPrestadorJuridico cdSubEspecialidade cdAtendimentoAcessoEspecial tipoPesquisa',
      ({ state, query }) => listed(freeDays(state, offerOf(query))),
    ),
    'GET /v1/booking-flow/odonto/available-times': needs(
      'cdEspecialidade cdPrestadorJuridico dataConsulta',
      ({ state, query }) =>
        listed(freeHours(state, offerOf(query), query.dataConsulta, query.filtroTurno), (found) => ({
          horariosDisponiveis: found.map(({ code, name, times }) => ({
            cdPrestadorFisico: code,
            nmPrestadorFisico: name,
            horariosDisponiveis: times.map((time) => brazilianMinute(time).slice(-5)),
            dsRecomendacoes: dentalAdvice,
          })),
        })),
    ),
    // The travelling unit stands where its dentist works that day.
    'GET /v1/booking-flow/odonto/address-physical-providers': needs(
      'cdEspecialidade cdPrestadorFisico cdPrestadorJuridico dtConsulta',
      ({ query }) => {
        const unit = findClinic(query.cdPrestadorJuridico ?? '');
        if (unit !== clinics.movel) return unit && addressRecord(unit);
        return addressRecord(query.cdPrestadorFisico === '9001' ? clinics.saoLucas : clinics.dental);
      },
    ),

    'POST /v1/booking-flow/odonto/book': needs(wish, (call) => {
      const made = bookVisit(call);
      if (!made) return refused;
      return {
        consultaMarcada: { data: brazilianTime(made.at), nuProtocolo: made.protocol },
        dsRecomentacoes: dentalAdvice,
      };
    }),
    'POST /v1/booked-flow/odonto/reschedule': needs(`nuConsulta ${wish}`, (call) => {
      const replaced = findToCome(call.member, 'odonto', call.body.nuConsulta);
      const made = replaced && bookVisit(call, replaced);
      if (!made) return refused;
      return {
        reagendamento: {
          data: brazilianTime(made.at),
          nuTelefones: made.clinic.phones,
          dsRecomendacoes: dentalAdvice,
          nuProtocolo: made.protocol,
        },
      };
    }),
  },
});
