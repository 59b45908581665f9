// The guide of doctors, clinics, laboratories and hospitals.
import { examTypes, healthSpecialties } from '../data/care';
import { streetOf } from '../data/clinics';
import { findGuideUnit, medicalDistricts, medicalServices, medicalUnits, type GuideUnit } from '../data/guide';
import { findPlace, plain } from '../data/places';
import { answer, area, listed, needs, type MemberCall } from '../frame/route';

/**
 * Coordinates win over the city's name; an empty text counts as none, so the name is used then.
 */
const placeOf = ({ query }: MemberCall) => findPlace(query.coordenadas || query.nmCidade, query.cdUf);
/**
 * A place that cannot be found becomes an empty list, so callers need no check of their own.
 */
const unitsOf = (call: MemberCall) => {
  const place = placeOf(call);
  return place ? medicalUnits(place) : [];
};

/**
 * The exam types come first, then 25 X-rays with codes 40801000 to 40801024. The first twelve are
 * of the spine and the rest of a limb; only the first has one view and so takes the singular.
 */
const procedures = [
  ...examTypes.map(({ procedure, name }) => ({ cD_PROCEDIMENTO: procedure, nM_PROCEDIMENTO: name })),
  ...Array.from({ length: 25 }, (_, at) => ({
    cD_PROCEDIMENTO: String(40801000 + at),
    nM_PROCEDIMENTO: `RAIO X DE ${at < 12 ? 'COLUNA' : 'MEMBRO'}, ${at + 1} ${at ? 'INCIDÊNCIAS' : 'INCIDÊNCIA'}`,
  })),
];

/**
 * No list on the unit means that it offers everything, and no wish from the caller means that
 * anything will do. Otherwise a whole name must match, once plain has been applied to both sides.
 */
const offers = (names: readonly string[] | undefined, wanted = '') =>
  !names || !wanted || names.some((name) => plain(name) === plain(wanted));

/**
 * A nameless unit keeps its name in nmPrestador, while nmFantasia is empty and nmLocal null. The
 * code is padded on the left with twos up to seven places, so 123 becomes 2222123. Optional fields
 * fall back to an empty text, an empty list or null, each as written here.
 */
const unitAnswer = (unit: GuideUnit, type: string) => ({
  codigo: Number(unit.code),
  nmPrestador: unit.name,
  nmFantasia: unit.isNameless ? '' : (unit.tradeName ?? unit.name),
  nmLocal: unit.isNameless ? null : unit.name,
  tipo: type,
  logradouro: streetOf(unit),
  numero: unit.number,
  dsComplEndereco: unit.complement,
  nmBairro: unit.neighbourhood,
  nmCidade: unit.city,
  cdUf: unit.state,
  cep: unit.postalCode,
  nuTelefone: unit.phones.join('/'),
  qualificacoes: unit.marks?.map((cdTipoQualificacao) => ({ cdTipoQualificacao })) ?? [],
  crmcnes: unit.code.padStart(7, '2'),
  cgccpf: `044555${unit.code.slice(0, 3)}00181`,
  tipoPessoa: 2,
  tipoConsulta: 'ELETIVA',
  site: unit.site ?? '',
  modalidade: {},
  horariosAtendimento: unit.hours ?? [],
  ordemRR: unit.rank ?? null,
  distancia: unit.distance,
});

/**
 * The network types carry two codes as numbers and the third as text, so a reader has to take
 * both.
 */
export default area({
  access: {
    'GET /v1/guide-flow/medical-guide/get-services': needs('cdUf nmCidade', (call) =>
      listed(unitsOf(call), () => ({ servicos: medicalServices.map((nome) => ({ nome })) })),
    ),

    'GET /v1/guide-flow/medical-guide/get-districts': (call) => {
      const place = placeOf(call);
      // Here an unknown place is refused, whereas the routes that go through unitsOf treat it as
      // having no units.
      if (!place) return answer(400, { detail: 'Falta o local.' });
      return listed(
        medicalDistricts(place, Boolean(call.query.coordenadas)).map(({ name, city }) => ({
          bairro: name,
          cidade: city,
        })),
      );
    },

    'GET /v1/guide-flow/medical-guide/get-specialties': needs('cdUf nmCidade nmServico', () => ({
      especialidades: healthSpecialties.map(({ name }) => ({ nmEspecialidade: name })),
    })),

    'GET /v1/guide-flow/medical-guide/type-network': () => ({
      tipoRede: [
        { codigo: 1, descricao: 'REDE COMPLETA' },
        { codigo: 2, descricao: 'REDE REGIONAL' },
        { codigo: '3', descricao: 'HOSPITAL DIA' },
      ],
    }),

    'GET /v1/guide-flow/medical-guide/search-procedure': needs('termo page pageSize', ({ query }) => {
      // Pages count from 1: page 2 of size 10 cuts from 10 to 20, and a page past the end is
      // empty. The total counts all matches.
      const [page, pageSize] = [Number(query.page), Number(query.pageSize)];
      const found = procedures.filter(({ nM_PROCEDIMENTO: name }) => plain(name).includes(plain(query.termo)));
      return {
        content: found.slice((page - 1) * pageSize, page * pageSize),
        currentPage: page,
        totalRecords: found.length,
        pageSize,
      };
    }),

    'GET /v1/guide-flow/medical-guide/get-providers': needs('dsTipo distancia retornoAgrupado', (call) => {
      const { dsTipo = '', dsEspecialidade, cd_procedimento, distancia, nmPrestador } = call.query;
      // A unit must pass all five tests, and one exactly at the asked distance still counts.
      const found = unitsOf(call).filter(
        (unit) =>
          offers(unit.services, dsTipo) &&
          offers(unit.specialties, dsEspecialidade) &&
          offers(unit.procedures, cd_procedimento) &&
          plain(unit.name).includes(plain(nmPrestador)) &&
          unit.distance <= Number(distancia),
      );
      // A unit without a postal code has no street to go to and is listed under telemedicine; an
      // own unit of that sort is kept out of the own network's list.
      const isRemote = ({ postalCode }: GuideUnit) => !postalCode;
      const answers = (units: GuideUnit[]) => units.map((unit) => unitAnswer(unit, dsTipo));
      return listed(found, () => ({
        telemedicina: answers(found.filter(isRemote)),
        redePropria: answers(found.filter((unit) => unit.network === 'own' && !isRemote(unit))),
        redeCredenciada: answers(found.filter(({ network }) => network !== 'own')),
      }));
    }),

    'GET /v1/guide-flow/medical-guide/get-providers-details': needs('cdPrestador cdUf nmCidade dsTipo', ({ query }) => {
      const unit = findGuideUnit(query.cdPrestador ?? '');
      // An unknown unit gives 204, while a unit with a refusal answers with that status instead of
      // its details.
      if (!unit || unit.refusal) return answer(unit?.refusal ?? 204);
      // No list of specialties stands for all of them, as in offers; the answer is then cut to
      // eight.
      const names = unit.specialties ?? healthSpecialties.map(({ name }) => name);
      return {
        especialidades: names.slice(0, 8).map((descricao) => ({ descricao })),
        informativo: unit.notice,
      };
    }),
  },
});
