import { hasOwnCancellations, sortPlans, splitBeneficiaries } from './rules';
import { endOfGracePeriod, timeUntil } from './screens/DeficiencyDetails/gracePeriod';

test('plans stand by name, the cancelled ones last, and the list given stays as it is', () => {
  const plans = [
    { nmPlano: 'B' },
    { nmPlano: 'A', dtCancelamento: '01/02/2023' },
    { nmPlano: 'C', dtCancelamento: '10/05/2024' },
    { nmPlano: 'A2', dtCancelamento: '' },
  ];
  expect(sortPlans(plans).map(({ nmPlano }) => nmPlano)).toEqual(['A2', 'B', 'C', 'A']);
  expect(plans[0]).toEqual({ nmPlano: 'B' });
});

test('the holder stands apart, and only dates that differ are told', () => {
  const ana = { nmUsuarioC: 'ANA', tipoUsuarioC: 'TITULAR' };
  const bia = { nmUsuarioC: 'BIA', tipoUsuarioC: 'DEPENDENTE', dtCancelamentoC: '10/05/2024' };
  expect(splitBeneficiaries([bia, ana])).toEqual({ holder: ana, dependents: [bia] });
  expect(splitBeneficiaries([bia]).holder).toBeUndefined();
  // With a new card, the holder is listed with the former one too.
  const former = { ...ana, cdUsuarioC: '1', dtCancelamentoC: '10/05/2024' };
  expect(splitBeneficiaries([former, ana]).holder).toBe(ana);
  expect(splitBeneficiaries([former]).holder).toBe(former);
  expect([[ana, bia], [bia, bia], [ana, { ...ana, dtCancelamentoC: '' }], []].map(hasOwnCancellations)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test.each([
  ['16/03/2026', '0 dias'],
  ['05/03/2026', '10 dias'],
  ['14/03/2027', '363 dias'],
  ['15/02/2028', '1 anos'],
  ['06/09/2019', '6 anos'],
  ['', undefined],
  ['31/02/2027', undefined],
])('on the afternoon of 15/03/2026 it is %s away by %s', (day, time) => {
  expect(timeUntil(day, new Date(2026, 2, 15, 15))).toBe(time);
});

test('a dental plan has a waiting time of its own', () => {
  const dates = { dtCarenciaC: '01/01/2027', dtCarenciaOdontoC: '02/02/2027' };
  const ends = ['ODONTO', 'SAUDE+ODONTO', undefined].map((tipoPlanoC) => endOfGracePeriod({ ...dates, tipoPlanoC }));
  expect(ends).toEqual(['02/02/2027', '01/01/2027', '01/01/2027']);
});
