// What the provider guides list: the units of the register, and partners that only the guides know.
import { healthSpecialties } from './care';
import { clinic, clinics, findClinic, unitsIn, type Clinic } from './clinics';
import { neighbourhoods, type Place } from './places';

export interface GuideUnit extends Clinic {
  /** Kinds of service, as the guides name them. */
  services: string[];
  tradeName?: string;
  /** The specialties that it has; without them all. */
  specialties?: string[];
  /** The procedures that it does, by their codes; without them all. */
  procedures?: string[];
  /** Its place in the reference network. */
  rank?: number;
  marks?: number[];
  site?: string;
  hours?: Record<string, string>[];
  notice?: { titulo: string; descricao: string; prestadoresSubstitutos: { codigo: number; nome: string }[] };
  /** Has its legal name alone. */
  isNameless?: boolean;
  /** The status with which its details are refused. */
  refusal?: number;
}

const CLINICS = 'CONSULTORIOS/CLINICAS';
const DIAGNOSIS = 'SERVICOS AUXILIARES DE DIAGNOSTICO E TERAPIA';
const HOSPITAL = 'HOSPITAL ELETIVO';
const EMERGENCY = 'PRONTO SOCORRO URGEN/EMERGEN';

/** Nobody near by offers a maternity ward. */
export const medicalServices = [CLINICS, HOSPITAL, EMERGENCY, DIAGNOSIS, 'MATERNIDADE'];

const shift = (day: string, ...[from = '', to = '', from2 = '', to2 = '']: string[]) => ({
  nmDiaSemana: day,
  hrInicialPrimeiroTurno: from,
  hrFinalPrimeiroTurno: to,
  hrInicialSegundoTurno: from2,
  hrFinalSegundoTurno: to2,
});
const weekdays = ['SEGUNDA FEIRA', 'TERÇA FEIRA', 'QUARTA FEIRA', 'QUINTA FEIRA', 'SEXTA FEIRA'];
const week = [
  ...weekdays.map((day) => shift(day, '07:30:00', '12:00:00', '13:30:00', '18:00:00')),
  shift('SABADO', '8:0:00', '12:00'),
  shift('DOMINGO'),
];

const everydaySpecialties = healthSpecialties.map(({ name }) => name).filter((name) => name !== 'CARDIOLOGIA');
const partner: Pick<GuideUnit, 'services' | 'network'> = { services: [CLINICS], network: 'accredited' };

/** As the back end sends them. */
const inFortaleza: GuideUnit[] = [
  { ...clinics.remote, services: [CLINICS] },
  {
    ...clinics.centro,
    services: [CLINICS],
    specialties: everydaySpecialties,
    marks: [1],
    hours: week,
  },
  {
    ...clinics.aldeota,
    services: [CLINICS],
    specialties: everydaySpecialties,
    marks: [1, 13],
    site: 'www.selvan.example/aldeota',
    hours: week,
  },
  {
    ...clinic(304, 'ZELO SERVICOS MEDICOS LTDA', '60192105', '48', { phones: ['8532240304'], distance: 4.7 }),
    ...partner,
    tradeName: 'ZELO SAUDE',
    neighbourhood: '',
  },
  {
    ...clinics.santaRita,
    ...partner,
    marks: [9, 8],
    notice: {
      titulo: 'Mudança na rede',
      descricao: 'Esta unidade deixa a rede no fim do próximo mês. Você pode se consultar em:',
      prestadoresSubstitutos: [
        { codigo: 201, nome: 'clinica mar do meireles' },
        { codigo: 303, nome: 'ávila clinica' },
      ],
    },
  },
  { ...clinics.boaVista, ...partner, isNameless: true, refusal: 204 },
  {
    ...clinics.marDoMeireles,
    ...partner,
    services: [CLINICS, EMERGENCY],
    rank: 1,
    marks: [1, 14, 99],
    site: 'mardomeireles.example',
  },
  {
    ...clinic(303, 'AVILA SERVICOS DE SAUDE SS', '60130241', '1250', { phones: ['8532240303'], distance: 2.4 }),
    ...partner,
    tradeName: 'ÁVILA CLINICA',
  },
  {
    ...clinic(306, 'CLINICA DA FAMILIA VILA VELHA', '60720096', '77', { phones: ['8532240306'], distance: 9.8 }),
    ...partner,
    neighbourhood: 'VILA VELHA, ETAPA 1',
  },
  {
    ...clinic(305, 'CLINICA PRAIA DO ICARAI', '61624010', '3020', { phones: ['8532240305'], distance: 27 }),
    ...partner,
  },
  { ...clinics.laboratory, services: [DIAGNOSIS], procedures: ['40304361', '40302040', '40301150'], hours: week },
  {
    ...clinic(311, 'DIAGNOSTICO POR IMAGEM DO CENTRO', '60025061', '2100', { phones: ['8532240311'], distance: 3.2 }),
    services: [DIAGNOSIS],
    network: 'accredited',
    tradeName: 'CENTRO DIAGNOSE',
  },
  { ...clinics.hospital, services: [HOSPITAL, EMERGENCY], distance: 5.3 },
];

/** The units of the medical guide around a place. */
export function medicalUnits(place: Place): GuideUnit[] {
  if (place.city === 'FORTALEZA') return inFortaleza;
  if (place.city === 'QUIXADÁ') return [];
  return [
    ...unitsIn('consultation', place).map((unit) => ({ ...unit, services: [CLINICS] })),
    ...unitsIn('exam', place).map((unit) => ({ ...unit, services: [DIAGNOSIS] })),
  ];
}

export const dentalServices = [
  CLINICS,
  'PRONTO SOCORRO URGENCIA DIURNA',
  'PRONTO SOCORRO 24 HRS URGEN/EMERGEN',
  'PRONTO SOCORRO URGENCIA NOTURNA',
  'PRONTO SOCORRO URGENCIA NOTURNA SOBREAVISO',
  'PRONTO SOCORRO URGENCIA DIURNA SOBREAVISO',
  'ATENDIMENTO DOMICILIAR',
];

const dentist = (
  code: number,
  name: string,
  postalCode: string,
  number: string,
  more: Partial<GuideUnit>,
): GuideUnit => ({
  ...clinic(code, name, postalCode, number),
  services: dentalServices,
  network: 'accredited',
  ...more,
});

const dentists: GuideUnit[] = [
  dentist(614, 'ZETA SERVICOS ODONTOLOGICOS', '60025061', '301', {
    tradeName: 'Zeta Dental',
    phones: ['8532240614'],
    distance: 3.3,
    refusal: 404,
  }),
  dentist(612, 'CLINICA BELA VISTA', '60025061', '58', {
    kind: 'R',
    street: 'R DAS FLORES',
    phones: ['8532240612', '85988040612'],
    distance: 3,
    notice: {
      titulo: 'Mudança na rede',
      descricao: 'Esta clínica deixa a rede no fim do mês. Você pode se consultar em:',
      prestadoresSubstitutos: [{ codigo: 502, nome: 'clínica são josé' }],
    },
  }),
  dentist(615, 'BETA SERVICOS ODONTOLOGICOS', '60025061', '77', {
    tradeName: 'Beta Dental',
    phones: ['8532240615'],
    distance: 3.6,
    refusal: 500,
  }),
  dentist(611, 'AVILA ODONTOLOGIA LTDA', '60115171', '12A', {
    tradeName: 'Ávila Odonto',
    complement: 'SALA 4',
    reference: 'AO LADO DO MERCADO',
    phones: ['(85) 3234 5678'],
    distance: 1.2,
    marks: [1, 16, 99],
  }),
  dentist(613, 'SORRISO CLINICAS', '60165121', '900', { tradeName: 'avila sorriso', marks: [15] }),
];

/** The dentists around a place: partners, where there are any. */
export function dentalUnits(place: Place): GuideUnit[] {
  if (place.city === 'FORTALEZA') return dentists;
  const all = unitsIn('dental', place).map((unit) => ({ ...unit, services: dentalServices }));
  const partners = all.filter(({ network }) => network !== 'own');
  return partners.length > 0 ? partners : all;
}

export function findGuideUnit(code: string): GuideUnit | undefined {
  const other = findClinic(code);
  return [...inFortaleza, ...dentists].find((unit) => unit.code === code) ?? (other && { ...other, services: [] });
}

/** The neighbourhoods in which the medical guide has units: of a city, or of all around a position. */
export function medicalDistricts(place: Place, isAround: boolean) {
  if (place.city === 'CAUCAIA') return [];
  const known = medicalUnits(place)
    .filter(({ neighbourhood, postalCode, city }) => neighbourhood && postalCode && (isAround || city === place.city))
    .map(({ neighbourhood: name, city }) => ({ name, city }));
  const isHere = ({ city, state }: Place) => city === place.city && state === place.state;
  const all = known.length > 0 ? known : neighbourhoods.filter(isHere);
  return all.filter((one, at) => all.findIndex(({ name, city }) => name === one.name && city === one.city) === at);
}

/** What members pay of each dental procedure, by group. */
export const coPayments = Object.entries({
  '10 DIAGNOSTICO': [
    'CONSULTA ODONTOLOGICA INICIAL 0',
    'RADIOGRAFIA PERIAPICAL 8.5',
    'RADIOGRAFIA INTERPROXIMAL 8.5',
    'RADIOGRAFIA PANORAMICA 32',
    'DOCUMENTACAO ORTODONTICA 118.9',
    'TESTE DE FLUXO SALIVAR 21',
  ],
  '20 RESTAURACOES E ENDODONTIA': [
    'RESTAURACAO EM RESINA DE 1 FACE 24.9',
    'RESTAURACAO EM RESINA DE 2 FACES 31.5',
    'RESTAURACAO EM RESINA DE 3 FACES 38',
    'RESTAURACAO EM AMALGAMA 19.9',
    'TRATAMENTO DE CANAL DE INCISIVO 96',
    'TRATAMENTO DE CANAL DE PRE-MOLAR 128',
    'TRATAMENTO DE CANAL DE MOLAR 187.4',
    'RETRATAMENTO DE CANAL 214',
    'CAPEAMENTO PULPAR 22.7',
    'COROA PROVISORIA 74',
    'COROA TOTAL METALOCERAMICA 1234.5',
  ],
  '30 CIRURGIA E PERIODONTIA': [
    'EXODONTIA SIMPLES 35',
    'EXODONTIA DE RAIZ RESIDUAL 41',
    'REMOCAO DE DENTE INCLUSO 156',
    'BIOPSIA DE BOCA 62',
    'FRENECTOMIA LABIAL 58',
    'RASPAGEM SUPRAGENGIVAL 18',
    'RASPAGEM SUBGENGIVAL 27.3',
    'GENGIVECTOMIA 66',
  ],
}).flatMap(([group, procedures]) => {
  const [, cdGrupo = '', dsGrupo = ''] = /^(\d+) (.+)$/.exec(group) ?? [];
  return procedures.map((line, at) => {
    const [, nmProcedimento = '', value] = /^(.+) ([\d.]+)$/.exec(line) ?? [];
    return {
      cdGrupo,
      dsGrupo,
      cdProcedimento: 81000000 + Number(cdGrupo) * 1000 + at,
      nmProcedimento,
      valorProcedimento: Number(value),
    };
  });
});
