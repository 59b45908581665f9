// Who sees members where: units of the group's own, which can be booked, and partners, who are called.
import type { Address } from '../members/types';
import { atPostalCode, neighbourhoods, type Neighbourhood, type Place } from './places';

export type Care = 'consultation' | 'dental' | 'exam';

export interface Clinic extends Address {
  code: string;
  name: string;
  reference: string;
  phones: string[];
  /** What can be had there today. */
  care?: Care;
  network: 'own' | 'support' | 'accredited';
  /** Kilometres from where members of the city look for it. */
  distance: number;
  /** The one specialty or exam that it offers, to those who look around this city. */
  only?: { code: string; around: string };
  /** Ready for people with disabilities. */
  isAdapted?: boolean;
  latitude?: number;
  longitude?: number;
}

/** Where the units stand, by postal code. */
const positions: Record<string, [latitude: number, longitude: number]> = {
  60115171: [-3.7372, -38.502],
  60025061: [-3.7277, -38.527],
  60165121: [-3.726, -38.495],
  60130241: [-3.756, -38.504],
  60840070: [-3.831, -38.493],
  60192105: [-3.7455, -38.481],
  61600004: [-3.7361, -38.6531],
  61624010: [-3.685, -38.67],
  61932000: [-3.856, -38.613],
  62011000: [-3.688, -40.348],
  62030000: [-3.683, -40.363],
  '04077020': [-23.601, -46.666],
  13024091: [-22.892, -47.052],
};

export function clinic(
  code: number,
  name: string,
  postalCode: string,
  number: string,
  more: Partial<Clinic> = {},
): Clinic {
  const place = atPostalCode(postalCode);
  const [latitude, longitude] = positions[postalCode] ?? [];
  return {
    code: String(code),
    name,
    kind: place?.kind ?? '',
    street: place?.street ?? '',
    number,
    complement: '',
    neighbourhood: place?.name ?? '',
    city: place?.city ?? '',
    state: place?.state ?? '',
    postalCode,
    reference: '',
    phones: [],
    network: 'own',
    distance: 0,
    latitude,
    longitude,
    ...more,
  };
}

export const clinics = {
  aldeota: clinic(101, 'CLÍNICA SELVAN ALDEOTA', '60115171', '1320', {
    care: 'consultation',
    complement: '2º ANDAR',
    reference: 'EM FRENTE À PRAÇA',
    phones: ['8532650140', '85981230140'],
    distance: 1.2,
  }),
  centro: clinic(102, 'CLÍNICA SELVAN CENTRO', '60025061', '1071', {
    care: 'consultation',
    phones: ['8532650144'],
    distance: 3.4,
  }),
  saoPaulo: clinic(103, 'CLÍNICA SELVAN MOEMA', '04077020', '254', { care: 'consultation', phones: ['1130650150'] }),
  campinas: clinic(104, 'CLÍNICA SELVAN CAMBUÍ', '13024091', '88', { care: 'consultation', phones: ['1930650151'] }),
  caucaia: clinic(105, 'CENTRO DO CORAÇÃO CAUCAIA', '61600004', '410', {
    care: 'consultation',
    phones: ['8532650156'],
    distance: 16.5,
    only: { code: '12', around: 'FORTALEZA' },
  }),
  maracanau: clinic(106, 'CENTRO DO CORAÇÃO MARACANAÚ', '61932000', '97', {
    care: 'consultation',
    phones: ['8532650157'],
    distance: 21,
    only: { code: '12', around: 'FORTALEZA' },
  }),
  messejana: clinic(109, 'CLÍNICA SELVAN MESSEJANA', '60840070', '655', { phones: ['8532650155'] }),
  remote: clinic(127304670, 'TELECONSULTA - DIGITAL', '', '', {
    street: 'SIT TELECONSULTA.EXAMPLE',
    neighbourhood: 'PORTAL SELVAN',
    city: 'FORTALEZA',
    state: 'CE',
    phones: ['08002750140'],
  }),

  marDoMeireles: clinic(201, 'CLINICA MAR DO MEIRELES', '60165121', '1800', {
    care: 'consultation',
    network: 'support',
    phones: ['8532240201', '85988040201'],
    distance: 2.1,
  }),
  sobral: clinic(202, 'CLINICA SERRA DA MERUOCA', '62011000', '312', {
    care: 'consultation',
    network: 'support',
    phones: ['8836110202'],
    distance: 0.8,
  }),
  santaRita: clinic(301, 'CLINICA SANTA RITA', '60025061', '640', {
    care: 'consultation',
    network: 'accredited',
    phones: ['8532240301'],
    distance: 3.1,
  }),
  boaVista: clinic(302, 'CLINICA BOA VISTA', '60115171', '77', {
    care: 'consultation',
    network: 'accredited',
    distance: 1.6,
  }),

  dental: clinic(501, 'SELVAN ODONTO MEIRELES', '60165121', '2940', {
    care: 'dental',
    complement: 'SALA 12',
    phones: ['8532650162'],
    distance: 3,
    isAdapted: true,
  }),
  saoLucas: clinic(502, 'CLÍNICA SÃO LUCAS', '60115171', '905', {
    care: 'dental',
    reference: 'AO LADO DA FARMÁCIA',
    phones: ['8532650163', '85981230163'],
    distance: 1,
  }),
  semAgenda: clinic(503, 'CLINICA SEM AGENDA', '60025061', '15', { care: 'dental', distance: 4 }),
  movel: clinic(30456428, 'CLINICA MOVEL', '60025061', 'S/N', { care: 'dental', distance: 6 }),
  dentalSaoPaulo: clinic(504, 'SELVAN ODONTO MOEMA', '04077020', '254', {
    care: 'dental',
    phones: ['1130650164'],
    distance: 2,
  }),

  sorrisoSobral: clinic(601, 'SORRISO DO SERTAO', '62011000', '18', {
    care: 'dental',
    network: 'support',
    distance: 1,
  }),
  odontoMeruoca: clinic(602, 'ODONTO MERUOCA', '62011000', '230', {
    care: 'dental',
    network: 'support',
    phones: ['8836110602'],
    distance: 1.5,
  }),
  dentalAcarau: clinic(603, 'CLINICA DENTAL ACARAU', '62011000', '344', {
    care: 'dental',
    network: 'support',
    phones: ['8836110603', '88988040603'],
    distance: 2,
  }),

  laboratory: clinic(701, 'SELVAN LABORATÓRIO TAUAPE', '60130241', '810', {
    care: 'exam',
    complement: 'LOJA 3',
    phones: ['8532650178'],
    distance: 2.46,
  }),
  avila: clinic(702, 'ÁVILA DIAGNOSTICOS', '60115171', '1444', { care: 'exam', phones: ['8532650179'] }),
  imagem: clinic(703, 'SELVAN IMAGEM MEIRELES', '60165121', '2950', {
    care: 'exam',
    phones: ['8532650180', '85981230180'],
    distance: 1.4,
  }),
  exameMessejana: clinic(704, 'SELVAN EXAMES MESSEJANA', '60840070', '661', { care: 'exam', distance: 18 }),
  exameSobral: clinic(705, 'SELVAN EXAMES SOBRAL', '62011000', '320', { care: 'exam', phones: ['8836110705'] }),
  exameJunco: clinic(706, 'LABORATORIO DO JUNCO', '62030000', '51', { care: 'exam', distance: 2.2 }),
  exameSaoPaulo: clinic(707, 'SELVAN EXAMES MOEMA', '04077020', '260', { care: 'exam', phones: ['1130650181'] }),
  mamaCaucaia: clinic(708, 'CENTRO DA MAMA CAUCAIA', '61600004', '415', {
    care: 'exam',
    distance: 16.6,
    only: { code: '17', around: 'FORTALEZA' },
  }),
  mamaMaracanau: clinic(709, 'CENTRO DA MAMA MARACANAÚ', '61932000', '99', {
    care: 'exam',
    distance: 21.2,
    only: { code: '17', around: 'FORTALEZA' },
  }),

  hospital: clinic(401, 'HOSPITAL SELVAN LESTE', '60192105', '2200', {
    reference: 'ENTRADA PELA RUA LATERAL',
    phones: ['8532650190'],
  }),
} satisfies Record<string, Clinic>;

const all: Clinic[] = Object.values(clinics);

/** Where a kind of care has units. Other cities have them in each neighbourhood that is known. */
const served: Record<string, Record<Care, string[]>> = {
  FORTALEZA: {
    consultation: ['ALDEOTA', 'CENTRO', 'MEIRELES'],
    dental: ['ALDEOTA', 'CENTRO', 'MEIRELES'],
    exam: ['ALDEOTA', 'MEIRELES', 'SÃO JOÃO DO TAUAPE', 'MESSEJANA'],
  },
  'GRANDE FORTALEZA': {
    consultation: ['ALDEOTA/FORTALEZA', 'CENTRO/CAUCAIA', 'ICARAÍ/CAUCAIA', 'PAJUÇARA/MARACANAÚ'],
    dental: [],
    exam: ['ALDEOTA/FORTALEZA', 'CENTRO/CAUCAIA', 'ICARAÍ/CAUCAIA', 'PAJUÇARA/MARACANAÚ'],
  },
  CAUCAIA: { consultation: ['CENTRO', 'ICARAÍ'], dental: [], exam: ['CENTRO', 'ICARAÍ'] },
  SOBRAL: { consultation: ['CENTRO', 'JUNCO'], dental: ['CENTRO'], exam: ['CENTRO', 'JUNCO'] },
  QUIXADÁ: { consultation: [], dental: ['CENTRO'], exam: [] },
  'SÃO PAULO': { consultation: ['MOEMA'], dental: ['MOEMA'], exam: ['MOEMA'] },
  CAMPINAS: { consultation: ['CAMBUÍ', 'TAQUARAL'], dental: [], exam: [] },
};

export function neighbourhoodsOf(care: Care, { state, city }: Place): Neighbourhood[] {
  const names = served[city]?.[care];
  return neighbourhoods.filter(
    (one) =>
      one.state === state &&
      (names
        ? names.includes(`${one.name}/${one.city}`) || (one.city === city && names.includes(one.name))
        : one.city === city),
  );
}

const isIn = (place: Neighbourhood, code?: string) => (unit: Clinic) =>
  unit.city === place.city && unit.neighbourhood === place.name && (!unit.only || unit.only.code === code);

/** The partner that a neighbourhood has where no unit is known. */
const partnerIn = (care: Care, place: Neighbourhood) =>
  clinic(
    900000 + neighbourhoods.indexOf(place) * 10 + ['consultation', 'dental', 'exam'].indexOf(care),
    `CLINICA PARCEIRA ${place.name}`,
    place.postalCode,
    '100',
    // Exams are booked everywhere.
    { care, network: care === 'exam' ? 'own' : 'support', phones: ['08002750140'], distance: 2 },
  );

/** The units of a place, with those that offer nothing but this specialty or exam. */
export function unitsIn(care: Care, place: Place, code?: string): Clinic[] {
  const around = neighbourhoodsOf(care, place);
  const known = (one: Neighbourhood) => all.filter((unit) => unit.care === care && isIn(one, code)(unit));
  if (place.city === 'GRANDE FORTALEZA')
    return around.flatMap((one) => (known(one).length > 0 ? known(one) : partnerIn(care, one)));
  const found = around.flatMap(known);
  return found.length > 0 || place.city === 'QUIXADÁ' ? found : around.slice(0, 1).map((one) => partnerIn(care, one));
}

/** What only units around a city offer. */
export const unitsAround = (kind: Care, { city }: Place, code: string): Clinic[] =>
  all.filter(({ care, only }) => care === kind && only?.code === code && only.around === city);

export const hasOwnUnits = (place?: Place) =>
  Boolean(place && unitsIn('consultation', place).some(({ network }) => network === 'own'));

export function findClinic(code: string): Clinic | undefined {
  const number = Number(code) - 900000;
  const place = number >= 0 ? neighbourhoods[Math.floor(number / 10)] : undefined;
  const care = (['consultation', 'dental', 'exam'] as const)[number % 10];
  return all.find((unit) => unit.code === code) ?? (place && care && partnerIn(care, place));
}

/** As one line: RUA CARLOS VASCONCELOS */
export const streetOf = ({ kind, street }: Address) => [kind, street].filter(Boolean).join(' ');
