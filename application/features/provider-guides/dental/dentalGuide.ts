import { code, list, number, object, optional, text, withDefault, type ValueOf } from '@/core/fields';
import { readAnswer } from '@/core/http';
import { FeatureNameEnum } from '@/core/toggles';
import { SERVICE_TYPE_ICON, SERVICE_TYPE_LABEL, ServiceTypeEnum } from '@/core/vocabulary/dentalServiceTypes';
import { TypeLocalidadeEnum } from '@/core/vocabulary/providers';
import { findDentalRegistration } from '@/features/member-card';
import { ChatRoomFlow } from '@/features/online-chat';
import { TypeLocationFlow } from '@/features/plans';
import { DentalGuideScreens, Navigators } from '@/navigation/names';

import { positionOf, type GuideDefinition, type Search } from '../guide/definition';
import { marks, notice, serviceKinds, specialtyNames, type GuideUnit } from '../guide/records';
import { DentalGuideService, type DentalSearch } from './DentalGuideService';

const name = optional(text);
const services = serviceKinds(ServiceTypeEnum);
const servicesAnswer = object({ servicos: list(object({ nome: text })) });
const specialtiesAnswer = object({ especialidades: list(object({ cdEspecialidade: code, dsEspecialidade: text })) });
const neighborhoodsAnswer = object({
  bairros: list(object({ cdUf: name, nmCidade: name, nmBairro: name, district: name })),
});
const detailsAnswer = object({
  detalhamento: optional(object({ especialidades: specialtyNames, informativo: optional(notice) })),
});
const unit = object({
  codigo: withDefault(code, ''),
  nome: name,
  nomeFantasia: name,
  tipo: optional(services.kind),
  logradouro: name,
  numero: name,
  complemento: name,
  bairro: name,
  cidade: name,
  uf: name,
  cep: name,
  pontoReferencia: name,
  contatos: optional(list(text)),
  qualificacoes: marks,
  crmcnes: name,
  nuDocumento: name,
  cgccpf: name,
  cnpj: name,
  distancia: optional(number),
});
const unitsAnswer = object({ prestadores: list(unit) });

const unitOf = (one: ValueOf<typeof unit>): GuideUnit => ({
  codigo: String(one.codigo),
  nmPrestador: one.nome,
  nmFantasia: one.nomeFantasia,
  tipo: one.tipo,
  logradouro: one.logradouro,
  numero: one.numero,
  dsComplEndereco: one.complemento,
  nmBairro: one.bairro,
  nmCidade: one.cidade,
  cdUf: one.uf,
  cep: one.cep,
  pontoReferencia: one.pontoReferencia,
  nuTelefone: one.contatos?.filter((phone) => phone.trim()) ?? [],
  qualificacoes: one.qualificacoes?.map(({ cdTipoQualificacao }) => cdTipoQualificacao) ?? [],
  crmcnes: one.crmcnes || one.nuDocumento,
  cgccpf: one.cgccpf || one.cnpj,
  distancia: one.distancia,
});

/** Kilometres around a position. */
export const DISTANCE_LIMIT = '50';
/** With more neighbourhoods than these the whole city is searched. */
const MOST_NEIGHBORHOODS = 40;
const { CITY, COORDINATES } = TypeLocalidadeEnum;

export function dentalSearch({ place, service: kind, specialty }: Search): DentalSearch {
  const dsTipo = services.asWritten(kind);
  const search = { cdEspecialidade: specialty?.code ?? '', dsTipo };
  const nmLocal = positionOf(place);
  if (nmLocal) return { ...search, tpLocalidade: COORDINATES, filtroBairro: [], nmLocal, distancia: DISTANCE_LIMIT };
  const { uf, city: cidade, neighborhoods } = place;
  const isWholeCity = neighborhoods.length === 0 || neighborhoods.length > MOST_NEIGHBORHOODS;
  const chosen = neighborhoods.map((one) => ({
    uf: one.uf ?? uf,
    cidade: one.city ?? cidade,
    bairro: one.district,
    district: one.code,
  }));
  return { ...search, tpLocalidade: CITY, filtroBairro: isWholeCity ? [{ uf, cidade, bairro: '' }] : chosen };
}

const service = new DentalGuideService();
const NONE = [204, 404, 422];

export const dentalGuide: GuideDefinition = {
  name: 'dental',
  navigator: Navigators.DENTAL_GUIDE_NAVIGATOR,
  routes: {
    place: DentalGuideScreens.SELECT_LOCATION_DENTAL_GUIDE,
    entry: DentalGuideScreens.DENTAL_GUIDE,
    service: DentalGuideScreens.SELECT_SERVICE_TYPE,
    specialty: DentalGuideScreens.SELECT_SPECIALITY,
    district: DentalGuideScreens.SELECT_DISTRICT,
    results: DentalGuideScreens.RESULTS,
    person: DentalGuideScreens.SELECT_BENEFICIARY_AND_PLAN,
    cities: DentalGuideScreens.SELECT_LOCATION,
    coPayment: DentalGuideScreens.FRANCHISE_TABLE,
    neighborhoods: DentalGuideScreens.SELECT_NEIGHBORHOOD,
  },
  texts: {
    title: 'COMMON.ODONTO_GUIDE',
    place: 'DENTAL_GUIDE.PLACE_OF_SERVICE',
    results: 'DENTAL_GUIDE.RESULTS',
    specificNeighborhood: 'DENTAL_GUIDE.SPECIFIC_NEIGHBORHOOD',
    specificNeighborhoodDescription: 'DENTAL_GUIDE.SPECIFIC_NEIGHBORHOOD_DESCRIPTION',
  },
  nearMeToggle: FeatureNameEnum.ADD__APP_FEATURE_GEOLOC_GUIA_ODONTO,
  location: { source: 'dental', typeLocationFlow: TypeLocationFlow.GuideOdonto },
  helpRoom: ChatRoomFlow.SAC_ODONTO,
  specialtiesHaveLetters: false,
  hasDistanceOrder: false,

  serviceTile: (nome) => {
    const known = nome as keyof typeof SERVICE_TYPE_LABEL;
    return { label: SERVICE_TYPE_LABEL[known], icon: SERVICE_TYPE_ICON[known] };
  },
  getServices: async ({ uf: cdUf, city: nmCidade }) => {
    const request = service.getServices({ cdUf, nmCidade });
    const answer = readAnswer(await request, servicesAnswer, 'services', NONE);
    return answer?.servicos.map(({ nome }) => services.read(nome)) ?? [];
  },
  getSpecialties: async ({ place }, registration) => {
    const cdPlanoANS = await findDentalRegistration(registration);
    const request = service.getSpecialities({ cdUf: place.uf || place.state, cdPlanoANS });
    const answer = readAnswer(await request, specialtiesAnswer, 'specialties', NONE);
    return (
      answer?.especialidades.map(({ dsEspecialidade, cdEspecialidade }) => ({
        name: dsEspecialidade,
        code: String(cdEspecialidade),
      })) ?? []
    );
  },
  getNeighborhoods: async ({ place }, registration) => {
    const cdPlanoANS = await findDentalRegistration(registration);
    const nmLocal = positionOf(place);
    const request = service.getNeighborhoods(
      nmLocal
        ? { cdPlanoANS, tpLocalidade: COORDINATES, nmLocal, distancia: DISTANCE_LIMIT }
        : { cdPlanoANS, tpLocalidade: CITY, cdUf: place.uf, nmCidade: place.city },
    );
    const answer = readAnswer(await request, neighborhoodsAnswer, 'neighbourhoods', NONE);
    return (
      answer?.bairros.flatMap(({ cdUf: uf, nmCidade: city, nmBairro, district: code }) => {
        const district = nmBairro || code;
        return district ? [{ district, city, uf, code }] : [];
      }) ?? []
    );
  },
  getUnits: async (search) => {
    const request = service.getProviders(dentalSearch(search));
    const answer = readAnswer(await request, unitsAnswer, 'units', [204, 422]);
    return answer?.prestadores.length ? [{ kind: 'all', data: answer.prestadores.map(unitOf) }] : [];
  },
  getDetails: async ({ codigo, cdUf, nmCidade, tipo }) => {
    const request = service.getProvidersDetails({
      cdPrestador: codigo,
      cdUf,
      nmCidade,
      dsTipo: tipo && services.asWritten(tipo),
    });
    const answer = readAnswer(await request, detailsAnswer, 'details', [204, 404]);
    const { especialidades = [], informativo } = answer?.detalhamento ?? {};
    return { especialidades: especialidades.map(({ descricao }) => descricao), informativo };
  },
};
