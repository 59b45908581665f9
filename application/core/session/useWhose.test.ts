import type { Beneficiary } from '@/core/database';

import { shortNameAmong } from './useWhose';

const HOLDER = 'TITULAR';
const DEPENDANT = 'DEPENDENTE';
let last = 0;
const person = (nmUsuarioC: string, tipoUsuarioC = DEPENDANT, nmSocialUsuarioC = ''): Beneficiary => ({
  cdPessoaC: String((last += 1)),
  nmUsuarioC,
  nmSocialUsuarioC,
  tipoUsuarioC,
});

test.each([
  [
    ['Renata', 'Carla', 'Tomás'],
    [person('RENATA FÉLIX', HOLDER), person('CARLOS FÉLIX', DEPENDANT, ' CARLA  FÉLIX'), person('TOMÁS')],
  ],
  [
    ['Maria José', 'Maria Clara', 'Maria da Glória'],
    [person('MARIA JOSÉ LIMA'), person('MARIA CLARA LIMA'), person('MARIA DA GLÓRIA')],
  ],
  [
    ['Ana', 'Anabela'],
    [person('ANA REIS'), person('ANABELA REIS')],
  ],
  [
    ['Antônio (titular)', 'Antônio (dependente)'],
    [person('ANTÔNIO SALES', HOLDER), person('ANTÔNIO SALES')],
  ],
  [
    ['Rui', 'Dependente'],
    [person('RUI'), person('')],
  ],
])('a family is called %s', (names, people) => {
  expect(people.map((one) => shortNameAmong(one, people))).toEqual(names);
  // Each is on a second plan too, with another card: that makes nobody a namesake of their own.
  const twice = people.concat(people.map((one) => ({ ...one, cdUsuarioC: '2', nuContrato: '2' })));
  expect(people.map((one) => shortNameAmong(one, twice))).toEqual(names);
});
