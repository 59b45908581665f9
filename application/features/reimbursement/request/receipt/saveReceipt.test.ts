import { newRequest } from '../store';
import { newReceipt } from './records';
import { saveReceipt } from './saveReceipt';

const codes = (request: number) => ({ protocol: 'P', protocolCode: 1, request, requestCode: request });
const good = (request: number) => ({ statusCode: 200, body: { content: codes(request) } });
const holds = (...requests: number[]) => ({ statusCode: 200, body: { content: { requests: requests.map(codes) } } });
const lost = { statusCode: 0 };
/** A change leaves the codes as they are, and may not tell them. */
const changed = { statusCode: 200, body: { content: { status: 'EM PREENCHIMENTO' } } };
const odd = { statusCode: 200, body: { detail: 'Falha interna' } };

const mockSent: string[] = [];
const mockAnswers: object[] = [];
const mockAnswer = (name: string) => async (body: { requestCode?: number }) => {
  mockSent.push([name, body.requestCode].filter(Boolean).join(' '));
  return mockAnswers.shift();
};
jest.mock('../../kit/ReimbursementService', () => ({
  reimbursementService: () => ({
    patchReimbursementRequest: mockAnswer('add'),
    putEditRequest: mockAnswer('change'),
    getRequestsList: mockAnswer('look'),
  }),
}));

const unanswered = newReceipt();
const further = (news: object) => ({
  ...newRequest(),
  receipts: [{ ...newReceipt(), created: { ...codes(1), requestCode: '01' } }, newReceipt()],
  position: 1,
  ...news,
});

test.each<[string, object, object[], string[], number | string]>([
  ['is answered', {}, [good(2)], ['add'], 2],
  ['is refused', {}, [{ statusCode: 422 }], ['add'], 'failed'],
  ['got lost after it arrived', {}, [lost, holds(1, 2)], ['add', 'look'], 2],
  ['has an odd answer after it arrived', {}, [odd, holds(1, 2)], ['add', 'look'], 2],
  ['is answered with a failure after it arrived', {}, [{ statusCode: 500 }, holds(1, 2)], ['add', 'look'], 2],
  ['got lost before it arrived', {}, [lost, holds(1)], ['add', 'look'], 'lost'],
  ['got lost, and is found later', { unanswered }, [holds(1, 2), changed], ['look', 'change 2'], 2],
  [
    'got lost like the one before it',
    { unanswered },
    [holds(1), lost, holds(1, 2), changed],
    ['look', 'add', 'look', 'change 2'],
    2,
  ],
  ['got lost, and nobody can tell', { unanswered }, [{ statusCode: 422 }, good(3)], ['look', 'add'], 3],
])('a further receipt that %s is there twice only if nobody can tell', async (_, news, answers, sent, outcome) => {
  mockSent.length = 0;
  mockAnswers.splice(0, Infinity, ...answers);
  const saved = await saveReceipt(further(news));
  expect(mockSent).toEqual(sent);
  expect(typeof saved === 'string' ? saved : saved.request).toBe(outcome);
});
