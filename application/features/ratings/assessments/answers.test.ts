import { answerOfStep, assessmentRequest, assessmentSchema, declineRequest, withAnswer, withStep } from './answers';
import type { Motivator, PendingAssessment } from './FiveStarsServiceHttp';
import { differenceTwoDatesInHoursMinAndSec } from './tagging';

const question = (id: number, descricao: string) => ({
  id_quest_3estrelas_abaixo: id,
  descricao,
  possiveis_respostas: ['sim', 'não'],
});
const motivator: Motivator = {
  id: 7,
  titulo: 'Consulta',
  descricao: '',
  questoes_3_estrelas_abaixo: [question(1, 'Ouviu?'), question(9, 'Outros')],
};
const answers = [{ id: 1, resposta: 'não' }];

test('few stars carry the answers and the comment, many carry neither', () => {
  const negative = { id_motivador: '7', id_quest_3estrelas_abaixo: 1, resposta: 'não' };
  expect(answerOfStep(motivator, { score: 5, answers, comment: 'oi' }).nota_negativa).toEqual([]);
  expect(answerOfStep(motivator, { score: 3, answers, comment: 'oi' })).toEqual({
    id_motivador: '7',
    nota: 3,
    nota_negativa: [negative, { id_motivador: '7', id_quest_3estrelas_abaixo: 9, resposta: 'oi' }],
  });
  const plain = { ...motivator, questoes_3_estrelas_abaixo: [] };
  expect(JSON.stringify(answerOfStep(plain, { score: 1, answers: [], comment: 'oi' }).nota_negativa)).toBe(
    '[{"id_motivador":"7","resposta":"oi"}]',
  );
});

test('an answer and a step given again keep their place', () => {
  const two = [...answers, { id: 2, resposta: 'sim' }];
  expect(withAnswer(two, { id: 1, resposta: 'sim' })).toEqual([{ id: 1, resposta: 'sim' }, two[1]]);
  const step = (id_motivador: string, nota: number) => ({ id_motivador, nota, nota_negativa: [] });
  expect(withStep([step('1', 2), step('2', 2)], step('1', 5))).toEqual([step('1', 5), step('2', 2)]);
});

test.each([
  [0, [], 0, false],
  [2, [], 1, false],
  [2, answers, 1, true],
  [1, [], 0, true],
  [4, [], 1, true],
])('%s stars with the answers %j to %s questions', async (score, given, questions, isComplete) => {
  expect(await assessmentSchema(questions).isValid({ score, answers: given, comment: '' })).toBe(isComplete);
});

test('codes are sent as they came with an assessment, and as texts with a refusal', () => {
  jest.useFakeTimers({ now: new Date(2025, 2, 5, 14, 7, 9) });
  const assessment = {
    keys: { cdatendimento: 1, cdusuario: '2', tipo: 3 },
    values: { email: 'ana@example.com' },
  } as PendingAssessment;
  expect(assessmentRequest(assessment, []).items).toEqual([
    {
      cdatendimento: 1,
      canal: '',
      cdusuario: '2',
      dtinsercao: '05-03-2025 14:07:09',
      email: 'ana@example.com',
      origem: '',
      status: '1',
      tipo: 3,
      avaliacao: '[]',
    },
  ]);
  expect(declineRequest(assessment)).toEqual({ cdatendimento: '1', cdusuario: '2', status: 4, tipo: '3' });
  jest.useRealTimers();
});

test.each([
  [59_999, '00:00:59'],
  [3_725_000, '01:02:05'],
  [36_000_000, '10:00:00'],
])('%s ms are written %s', (ms, expected) => {
  expect(differenceTwoDatesInHoursMinAndSec(new Date(0), new Date(ms))).toBe(expected);
});
