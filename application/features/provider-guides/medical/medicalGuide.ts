import { code, list, number, object, optional, shownAsOne, text, withDefault, type ValueOf } from '@/core/fields';
import { readAnswer } from '@/core/http';
import { FeatureNameEnum } from '@/core/toggles';
import { SERVICE_TYPE_ENUM, SERVICE_TYPE_ICON, SERVICE_TYPE_LABEL } from '@/core/vocabulary/medicalServiceTypes';
import { ChatRoomFlow } from '@/features/online-chat';
import { TypeLocationFlow } from '@/features/plans';
import { MedicalGuideScreens, Navigators } from '@/navigation/names';

import { positionOf, type GuideDefinition } from '../guide/definition';
import {
  marks,
  notice,
  openingHours,
  serviceKinds,
  specialtyNames,
  type GuideUnit,
  type Section,
  type UnitType,
} from '../guide/records';
import { MedicaGuideService } from './MedicaGuideService';

const name = optional(text);
const services = serviceKinds(SERVICE_TYPE_ENUM);
const servicesAnswer = object({ servicos: list(object({ nome: text })) });
const specialtiesAnswer = object({ especialidades: list(object({ nmEspecialidade: text })) });
const unitTypesAnswer = object({ tipoRede: list(object({ codigo: text, descricao: text })) });
const districtsAnswer = list(object({ bairro: name, cidade: name }));
const detailsAnswer = object({ especialidades: specialtyNames, informativo: optional(notice) });
const unit = object({
  codigo: withDefault(code, ''),
  nmPrestador: name,
  nmFantasia: name,
  nmLocal: name,
  tipo: optional(services.kind),
  logradouro: name,
  numero: name,
  dsComplEndereco: name,
  nmBairro: name,
  nmCidade: name,
  cdUf: name,
  cep: name,
  nuTelefone: name,
  qualificacoes: marks,
  crmcnes: name,
  cgccpf: name,
  tipoPessoa: optional(number),
  site: name,
  tipoConsulta: name,
  modalidade: optional(object({ consulta: name, internacao: name, maternidade: name })),
  horariosAtendimento: openingHours,
  ordemRR: optional(number),
  distancia: optional(number),
});
const unitsAnswer = shownAsOne({
  telemedicina: list(unit),
  redePropria: list(unit),
  redeCredenciada: list(unit),
});

/** "8532240201/85988040201" holds two numbers. */
export const formatPhones = (phones = ''): string[] => phones.split('/').filter(Boolean);

const unitOf = ({ codigo, nuTelefone, qualificacoes = [], ...others }: ValueOf<typeof unit>): GuideUnit => ({
  ...others,
  codigo: String(codigo),
  nuTelefone: formatPhones(nuTelefone),
  qualificacoes: qualificacoes.map(({ cdTipoQualificacao }) => cdTipoQualificacao),
});

const service = new MedicaGuideService();
const NONE = [204];

export async function getUnitTypes(): Promise<UnitType[]> {
  const answer = readAnswer(await service.getUnitType(), unitTypesAnswer, 'unit types', NONE);
  return answer?.tipoRede ?? [];
}

export const medicalGuide: GuideDefinition = {
  name: 'medical',
  navigator: Navigators.MEDICAL_GUIDE_NAVIGATOR,
  routes: {
    place: MedicalGuideScreens.SELECT_LOCATION,
    favorites: MedicalGuideScreens.FAVORITE_LOCATIONS,
    newAddress: MedicalGuideScreens.NEW_ADDRESS,
    service: MedicalGuideScreens.SELECT_SERVICE,
    specialty: MedicalGuideScreens.SELECT_SPECIALTY,
    unitType: MedicalGuideScreens.SELECT_UNIT_TYPE,
    results: MedicalGuideScreens.RESULT_SCREEN,
    person: MedicalGuideScreens.SELECT_PLAN_BENEFICIARY_MEDICAL_GUIDE,
    procedure: MedicalGuideScreens.SELECT_PROCEDURE,
    cities: MedicalGuideScreens.SELECT_LOCATION_MEDICAL_GUIDE,
    neighborhoods: MedicalGuideScreens.SELECT_NEIGHBORHOOD,
  },
  texts: {
    title: 'COMMON.MEDICAL_GUIDE',
    place: 'MEDICAL_GUIDE.PLACE_OF_SERVICE',
    results: 'MEDICAL_GUIDE.RESULTS',
    specificNeighborhood: 'MEDICAL_GUIDE.SPECIFIC_NEIGHBORHOOD',
    specificNeighborhoodDescription: 'MEDICAL_GUIDE.SPECIFIC_NEIGHBORHOOD_DESCRIPTION',
  },
  nearMeToggle: FeatureNameEnum.MEDICAL_GUIDE_GEOLOC,
  location: { source: 'medicalGuide', typeLocationFlow: TypeLocationFlow.GuideMedical },
  helpRoom: ChatRoomFlow.NO_RESULT_SPECIALTY_HEALTH,
  specialtiesHaveLetters: true,
  hasDistanceOrder: true,

  serviceTile: (nome) => {
    const known = nome as keyof typeof SERVICE_TYPE_LABEL;
    return { label: SERVICE_TYPE_LABEL[known], icon: SERVICE_TYPE_ICON[known] };
  },
  getServices: async ({ uf: cdUf, city: nmCidade }) => {
    const request = service.getServices({ cdUf, nmCidade });
    const answer = readAnswer(await request, servicesAnswer, 'services', NONE);
    return answer?.servicos.map(({ nome }) => services.read(nome)) ?? [];
  },
  getSpecialties: async ({ place, service: kind }, cdPlanoANS) => {
    const nmServico = kind && services.asWritten(kind);
    const request = service.getSpecialties({ cdPlanoANS, cdUf: place.uf, nmCidade: place.city, nmServico });
    const answer = readAnswer(await request, specialtiesAnswer, 'specialties', NONE);
    return answer?.especialidades.map(({ nmEspecialidade }) => ({ name: nmEspecialidade })) ?? [];
  },
  getNeighborhoods: async ({ place, service: kind }) => {
    const dsTipo = services.asWritten(kind);
    const coordenadas = positionOf(place);
    const params = coordenadas ? { coordenadas } : { dsTipo, cdUf: place.uf, nmCidade: place.city };
    const answer = readAnswer(await service.getNeighborhoods(params), districtsAnswer, 'districts', NONE);
    return answer?.flatMap(({ bairro, cidade }) => (bairro ? [{ district: bairro, city: cidade }] : [])) ?? [];
  },
  getUnits: async ({ place, specialty, procedure, service: kind, unitType }, distance) => {
    const coordenadas = positionOf(place);
    const request = service.getProviders({
      dsEspecialidade: specialty?.name ?? '',
      cd_procedimento:
        procedure && kind !== SERVICE_TYPE_ENUM.MATERNIDADE ? String(procedure.cD_PROCEDIMENTO) : undefined,
      dsTipo: services.asWritten(kind),
      nmPrestador: '',
      tpRede: unitType?.codigo,
      ...(coordenadas ? { coordenadas } : { cdUf: place.uf, nmCidade: place.city }),
      retornoAgrupado: true,
      distancia: String(distance),
    });
    const answer = readAnswer(await request, unitsAnswer, 'units', NONE);
    if (!answer) return null;
    const { telemedicina, redePropria, redeCredenciada } = answer;
    const sections: Section[] = [
      { kind: 'remote', data: telemedicina.slice(0, 1).map(unitOf) },
      { kind: 'own', data: redePropria.map(unitOf) },
      { kind: 'accredited', data: redeCredenciada.map(unitOf) },
    ];
    const found = sections.filter(({ data }) => data.length > 0);
    if (found.length === 0 && !answer.isWhole) throw new Error('No unit could be read.');
    return found;
  },
  getDetails: async ({ codigo, cdUf, nmCidade, tipo }) => {
    const request = service.getProviderDetails({
      cdPrestador: codigo,
      cdUf,
      nmCidade,
      dsTipo: tipo && services.asWritten(tipo),
    });
    const answer = readAnswer(await request, detailsAnswer, 'details', [204, 404]);
    return {
      especialidades: answer?.especialidades?.map(({ descricao }) => descricao) ?? [],
      informativo: answer?.informativo,
    };
  },
};
