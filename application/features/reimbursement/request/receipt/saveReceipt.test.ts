import { newRequest } from '../store';
import { newReceipt } from './records';
import { saveReceipt } from './saveReceipt';

const codes = (request: number) => ({ protocol: 'P', protocolCode: 1, request, requestCode: request });
const good = (request: number) => ({ statusCode: 200, body: { content: codes(request) } });
const holds = (...requests: number[]) => ({ statusCode: 200, body: { content: { requests: requests.map(codes) } } });
const lost = { statusCode: 0 };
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

const further = (isLost: boolean) => ({
  ...newRequest(),
  receipts: [
    { ...newReceipt(), created: codes(1) },
    { ...newReceipt(), isLost },
  ],
  position: 1,
});

test.each<[string, boolean, boolean, object[], string[], number | string]>([
  ['is answered', false, false, [good(2)], ['add'], 2],
  ['is refused', false, false, [{ statusCode: 422 }], ['add'], 'failed'],
  ['got lost after it arrived', false, false, [lost, holds(1, 2), good(2)], ['add', 'look', 'change 2'], 2],
  ['has an odd answer after it arrived', false, false, [odd, holds(1, 2), good(2)], ['add', 'look', 'change 2'], 2],
  ['got lost before it arrived', false, false, [lost, holds(1)], ['add', 'look'], 'lost'],
  ['got lost, and nobody can tell', true, false, [{ statusCode: 422 }], ['look'], 'lost'],
  ['got lost, and the member does not wait', true, true, [good(3)], ['add'], 3],
])('a further receipt that %s is never there twice unseen', async (_, isLost, isBlind, answers, sent, outcome) => {
  mockSent.length = 0;
  mockAnswers.splice(0, Infinity, ...answers);
  const saved = await saveReceipt(further(isLost), isBlind);
  expect(mockSent).toEqual(sent);
  expect(typeof saved === 'string' ? saved : saved.request).toBe(outcome);
});
