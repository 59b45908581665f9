import type { Address } from '../members/types';

export interface Clinic extends Address {
  name: string;
  reference: string;
  phones: string[];
}

const inFortaleza = { city: 'FORTALEZA', state: 'CE', complement: '', reference: '' };

export const clinics = {
  aldeota: {
    ...inFortaleza,
    name: 'CLÍNICA SELVAN ALDEOTA',
    kind: 'RUA',
    street: 'CARLOS VASCONCELOS',
    number: '1320',
    complement: '2º ANDAR',
    neighbourhood: 'ALDEOTA',
    postalCode: '60115171',
    reference: 'EM FRENTE À PRAÇA',
    phones: ['8532650140', '85981230140'],
  },
  messejana: {
    ...inFortaleza,
    name: 'CLÍNICA SELVAN MESSEJANA',
    kind: 'RUA',
    street: 'PADRE PEDRO DE ALENCAR',
    number: '655',
    neighbourhood: 'MESSEJANA',
    postalCode: '60840070',
    phones: ['8532650155'],
  },
  dental: {
    ...inFortaleza,
    name: 'SELVAN ODONTO MEIRELES',
    kind: 'AVENIDA',
    street: 'BEIRA MAR',
    number: '2940',
    complement: 'SALA 12',
    neighbourhood: 'MEIRELES',
    postalCode: '60165121',
    phones: ['8532650162'],
  },
  laboratory: {
    ...inFortaleza,
    name: 'SELVAN LABORATÓRIO PAPICU',
    kind: 'AVENIDA',
    street: 'ENGENHEIRO SANTANA JÚNIOR',
    number: '810',
    complement: 'LOJA 3',
    neighbourhood: 'PAPICU',
    postalCode: '60175047',
    phones: ['8532650178'],
  },
  hospital: {
    ...inFortaleza,
    name: 'HOSPITAL SELVAN LESTE',
    kind: 'RUA',
    street: 'ANDRADE FURTADO',
    number: '2200',
    neighbourhood: 'COCÓ',
    postalCode: '60192105',
    reference: 'ENTRADA PELA RUA LATERAL',
    phones: ['8532650190'],
  },
  remote: {
    ...inFortaleza,
    name: 'SELVAN TELESSAÚDE',
    kind: '',
    street: '',
    number: '',
    neighbourhood: '',
    city: '',
    state: '',
    postalCode: '',
    phones: ['08002750140'],
  },
} satisfies Record<string, Clinic>;
