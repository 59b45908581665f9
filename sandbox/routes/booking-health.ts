// Consultations and teleconsultations: what can be booked, and where. Both generations of the app ask here.
import { findSpecialty, firstConsultationForm, healthSpecialties, type Specialty } from '../data/care';
import { clinics, neighbourhoodsOf, streetOf, unitsAround, unitsIn, type Clinic } from '../data/clinics';
import { findPlace, plain, type Place } from '../data/places';
import { inDays, readDay } from '../frame/dates';
import { answer, area, listed, needs, type MemberCall } from '../frame/route';
import { isRemote } from '../members/agenda';
import { authorization } from '../members/authorization';
import { ageOf } from '../members/records';

/** Both generations say where under the same names. */
const placeOf = ({ query }: MemberCall) => findPlace(query.cityName ?? query.cidade, query.stateCode ?? query.uf);

const specialtyRecord = ({ code, name, parts = {}, ...more }: Specialty) => ({
  cdEspecialidade: Number(code),
  dsEspecialidade: name,
  telemedicina: more.remote ? 'S' : 'N',
  flExecutaSessao: more.hasSessions ?? false,
  flTemDefinicao: Boolean(more.description),
  subEspecialidades: Object.entries(parts).map(([part, dsSubEspecialidade]) => ({
    cdSubEspecialidade: Number(part),
    dsSubEspecialidade,
  })),
});

const specialties = needs<MemberCall>('cityName typeLocalName', (call) => {
  const place = placeOf(call);
  if (!place || neighbourhoodsOf('consultation', place).length === 0) return undefined;
  const known = healthSpecialties.filter(({ forChildren }) => !forChildren || ageOf(call.member) < 18);
  const found =
    call.query.telemedicine === 'S' ? [firstConsultationForm, ...known.filter(({ remote }) => remote)] : known;
  return { especialidades: found.map(specialtyRecord) };
});

const closed = answer(422, { detail: 'NotAllowedForSpecialty.' });

const unitRecord = (unit: Clinic) => ({
  codigo: Number(unit.code),
  nome: unit.name,
  telefone: unit.phones.join('/') || undefined,
  logradouro: streetOf(unit),
  numero: unit.number,
  complemento: unit.complement,
  bairro: unit.neighbourhood,
  nmCidade: unit.city,
  cdUf: unit.state,
  latitude: unit.latitude,
  longitude: unit.longitude,
  telemedicina: isRemote(unit) ? 'S' : 'N',
});

/** The own units that offer a specialty: in the place, and up to a distance from it. */
function ownUnits(place: Place, { code, reach }: Specialty, distance = 0) {
  if (reach) return { here: [], near: [] };
  const around = unitsAround('consultation', place, code);
  const here = around.length > 0 ? [] : unitsIn('consultation', place, code).filter(({ network }) => network === 'own');
  return { here, near: [...here, ...around].filter((unit) => unit.distance <= distance) };
}

const isAmong = (names: string | undefined, name: string) =>
  !names || names.split(',').some((one) => plain(one) === plain(name));

function units(call: MemberCall, code = '', hasRemoteUnit = false) {
  const { query } = call;
  const [place, specialty] = [placeOf(call), findSpecialty(code)];
  if (specialty?.reach === 'closed') return closed;
  if (!place || !specialty) return undefined;
  const { here, near } = ownUnits(place, specialty, Number(query.distance ?? 0));
  const chosen = here.filter(({ neighbourhood }) => isAmong(query.districtNames, neighbourhood));
  if (hasRemoteUnit && specialty.remote) chosen.push(clinics.remote);
  if (chosen.length + near.length === 0) return undefined;
  const [origin = ''] = (query.districtNames ?? 'CENTRO').split(',');
  return {
    rede: 'propria',
    unidadesPorLocal: chosen.map(unitRecord),
    unidadesPorRaio: near.map((unit) => ({
      ...unitRecord(unit),
      distancia: unit.distance,
      nmBairroOrigem: origin,
      nmCidadeOrigem: place.city,
    })),
  };
}

function partners(call: MemberCall) {
  const [place, specialty] = [placeOf(call), findSpecialty(call.query.specialtyCode ?? '')];
  if (!place || !specialty || specialty.reach) return [];
  return unitsIn('consultation', place).filter(({ network }) => network !== 'own');
}

export default area({
  access: {
    'GET /v1/booking-flow/health/specialties-localities': specialties,
    'GET /v2/booking-flow/health/specialties-localities': needs('entryPointCode', specialties),
    'GET /v2/booking-flow/health/specialty-description': needs('specialtyCode', ({ query }) => {
      const description = findSpecialty(query.specialtyCode ?? '')?.description;
      return description && { content: { description } };
    }),

    'GET /v1/booking-flow/health/speciality/authorization': needs('speciality', ({ member, query }) =>
      authorization(member, query.speciality ?? ''),
    ),
    'GET /v1/booking-flow/health/speciality/date/authorization': needs('speciality dtConsulta flTipo', ({ query }) => {
      const day = readDay((query.dtConsulta ?? '').replace(/^(\d{4})(\d{2})(\d{2})$/, '$1-$2-$3'));
      if (!day) return answer(400, { detail: 'Data inválida.' });
      return { cdRetorno: query.speciality === '40' && day <= inDays(6) ? 4 : 0 };
    }),

    'GET /v1/booking-flow/health/districts': needs(
      'locationName locationType stateCode specialtyCode memberCode',
      ({ query }) => {
        const place = findPlace(query.locationName, query.stateCode);
        const reach = findSpecialty(query.specialtyCode ?? '')?.reach;
        if (reach === 'closed') return closed;
        const found = place && reach !== 'no neighbourhood' ? neighbourhoodsOf('consultation', place) : [];
        return listed(found, () => ({ content: found.map(({ name, city }) => ({ district: name, city })) }));
      },
    ),

    'GET /v1/booking-flow/health/provider-location': needs(
      'cityName specialtyCode typeLocalName entryPointCode',
      (call) => {
        const own = units(call, call.query.specialtyCode);
        const others = own ? [] : partners(call);
        return others.length > 0 ? { rede: 'credenciada', unidadesPorLocal: others.map(unitRecord) } : own;
      },
    ),
    'GET /v2/booking-flow/health/provider-location': needs(
      'cityName specialtyCode typeLocalName entryPointCode',
      (call) => units(call, call.query.specialtyCode, true),
    ),
    'GET /v1/booking-flow/health/provider-location-support-accredited-merged': needs(
      'cityName specialtyCode typeLocalName',
      (call) => {
        const found = partners(call);
        const of = (network: Clinic['network']) => found.filter((unit) => unit.network === network).map(unitRecord);
        return listed(found, () => ({
          unidades: [
            { rede: 'apoio', unidadesPorLocal: of('support') },
            { rede: 'credenciada', unidadesPorLocal: of('accredited') },
          ],
        }));
      },
    ),
    'GET /v1/booking-flow/health/provider-location-preview': needs(
      'cityName specialtyCode typeLocalName distance entryPointCode',
      (call) => {
        const [place, specialty] = [placeOf(call), findSpecialty(call.query.specialtyCode ?? '')];
        return { Content: Boolean(place && specialty && ownUnits(place, specialty, 50).near.length > 0) };
      },
    ),
    // Who sees members from afar, as the first generation asks for them.
    'GET /v1/booking-flow/health/providers': needs('especialidade uf cidade telemedicina', ({ query }) => {
      if (!findSpecialty(query.especialidade ?? '')?.remote) return undefined;
      const { nome: nmPrestador, bairro: nmBairro, telefone: nuTelefone, ...unit } = unitRecord(clinics.remote);
      return { rede: 'propria', unidades: [{ ...unit, nmPrestador, nmBairro, nuTelefone }] };
    }),
  },
});
