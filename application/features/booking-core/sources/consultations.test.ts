import { toSpecialties } from './consultations';

test('a specialty stands once for each of its parts, and stays where these say nothing', () => {
  const especialidades = [
    {
      cdEspecialidade: 25,
      dsEspecialidade: 'CARDIOLOGIA',
      subEspecialidades: [{ cdSubEspecialidade: null, dsSubEspecialidade: null }],
    },
    { cdEspecialidade: '26', dsEspecialidade: 'NUTRIÇÃO', subEspecialidades: null },
    {
      cdEspecialidade: 526,
      dsEspecialidade: 'CIRURGIA',
      subEspecialidades: [1, 2].map((part) => ({ cdSubEspecialidade: part, dsSubEspecialidade: `PARTE ${part}` })),
    },
  ];
  expect(
    toSpecialties({ especialidades }).map((one) => [one.cdEspecialidade, one.subEspecialidades?.cdSubEspecialidade]),
  ).toEqual([
    [25, undefined],
    [26, undefined],
    [526, 1],
    [526, 2],
  ]);
});
