import type { GuidePlace, GuideUnit, Section } from '../records';
import { visibleSections, type Filter } from './visibleUnits';

const unit = (nmFantasia: string, more: Partial<GuideUnit> = {}): GuideUnit => ({
  codigo: nmFantasia,
  nmFantasia,
  nuTelefone: [],
  qualificacoes: [],
  nmBairro: 'CENTRO',
  nmCidade: 'FORTALEZA',
  ...more,
});
const place: GuidePlace = { city: 'FORTALEZA', state: 'CEARÁ', uf: 'CE', isByManual: true, neighborhoods: [] };
const near: GuidePlace = { ...place, isByManual: false, lat: -3.7, long: -38.5 };

const units = [
  unit('Zeta', { distancia: 3, ordemRR: 2 }),
  unit('delta', { distancia: undefined }),
  unit('Ávila Clínica', { distancia: 2, nmBairro: 'SÃO JOÃO DO TAUAPE' }),
  unit('Beta', { distancia: 9, ordemRR: 1 }),
  unit('C & A Médicos', { distancia: 1, nmPrestador: 'JOSE  LTDA', nmBairro: 'VILA VELHA, ETAPA 1' }),
];
const names = (
  text = '',
  filter: Filter = {},
  where: Partial<GuidePlace> = {},
  kind: Section['kind'] = 'accredited',
  hasDistanceOrder = true,
) =>
  visibleSections([{ kind, data: units }], { text, filter, place: { ...place, ...where }, hasDistanceOrder }).flatMap(
    ({ data }) => data.map(({ codigo }) => codigo),
  );

test('the reference network stands first in the order of the answer, the others are sorted, an unknown distance is last', () => {
  expect(names()).toEqual(['Zeta', 'Beta', 'C & A Médicos', 'Ávila Clínica', 'delta']);
  expect(names('', { sort: 'ASC' })).toEqual(['Zeta', 'Beta', 'Ávila Clínica', 'C & A Médicos', 'delta']);
  expect(names('', { sort: 'DESC' })).toEqual(['Zeta', 'Beta', 'delta', 'C & A Médicos', 'Ávila Clínica']);
  expect(names('', {}, {}, 'all', false)).toEqual(['Zeta', 'Beta', 'delta', 'Ávila Clínica', 'C & A Médicos']);
});

test.each([
  ['avila clinica', ['Ávila Clínica']],
  ['CLÍNICA', ['Ávila Clínica']],
  ['josé ltda', ['C & A Médicos']],
  ['   ', ['Zeta', 'Beta', 'C & A Médicos', 'Ávila Clínica', 'delta']],
  ['x', []],
])('"%s" finds units by each of their names, accents typed or not', (text, found) => {
  expect(names(text)).toEqual(found);
});

test('neighbourhoods are found however they are written, and keep no teleconsultation and no dentist away', () => {
  const neighborhoods = [{ district: 'Vila Velha, Etapa 1' }, { district: 'SAO JOAO DO TAUAPE' }];
  expect(names('', {}, { neighborhoods })).toEqual(['C & A Médicos', 'Ávila Clínica']);
  for (const kind of ['remote', 'all'] as const) expect(names('', {}, { neighborhoods }, kind)).toHaveLength(5);
  expect(names('', { neighborhood: 'São João do Tauape' })).toEqual(['Ávila Clínica']);
  expect(names('', { neighborhood: 'SÃO JOÃO DO TAUAPE - FORTALEZA' }, near)).toEqual(['Ávila Clínica']);
});
