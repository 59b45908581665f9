import { advance, start, type Progress, type Stage } from './stages';

const created = { protocol: '25', protocolCode: 830001, request: '26', requestCode: '930001' };
const at = (stage: Stage): Progress =>
  stage === 'price' ? start : stage === 'request' ? { stage, price: 80.5 } : { stage, price: 80.5, created };
const good = (content: unknown) => ({ statusCode: 200, body: { content } });

test.each<[Stage, string, { statusCode: number; body?: unknown }, Stage, string]>([
  ['price', 'an amount', good({ value: 80.5 }), 'request', 'the next stage'],
  ['price', 'nothing to pay', good({ value: 0 }), 'price', 'attention'],
  ['price', 'no amount', good({}), 'price', 'attention'],
  ['price', 'a failure', { statusCode: 500 }, 'price', 'attention'],
  ['request', 'its codes', good(created), 'procedure', 'the next stage'],
  ['request', 'a code that is no number', good({ ...created, protocolCode: 'A1' }), 'price', 'attention'],
  ['request', 'no codes', good({}), 'price', 'attention'],
  ['request', 'a refusal', { statusCode: 422 }, 'request', 'error'],
  ['request', 'nobody', { statusCode: 0 }, 'request', 'error'],
  ['procedure', 'a good one', { statusCode: 200 }, 'completion', 'the next stage'],
  ['procedure', 'a failure', { statusCode: 500 }, 'procedure', 'error'],
  ['completion', 'a good one', { statusCode: 200 }, 'analysis', 'the next stage'],
  ['completion', 'nobody', { statusCode: 0 }, 'completion', 'error'],
  [
    'analysis',
    'the amount',
    good({ totalReimbursedAmount: 80.5, request: '26', protocol: '25' }),
    'analysis',
    'result',
  ],
  ['analysis', 'nothing', { statusCode: 200, body: {} }, 'price', 'attention'],
  ['analysis', 'a refusal', { statusCode: 422 }, 'analysis', 'attention'],
])('the stage "%s" is answered by %s', (stage, _, answer, next, shown) => {
  const { progress, show = 'the next stage' } = advance(at(stage), answer);
  expect([progress.stage, show]).toEqual([next, shown]);
  // What was found out before goes along.
  expect(progress).toMatchObject(at(next));
});

test('an analysis without numbers of its own is known by those of its request', () => {
  expect(advance(at('analysis'), good({ totalReimbursedAmount: 12 }))).toMatchObject({
    analysis: { totalReimbursedAmount: 12, request: '26', protocol: '25' },
  });
});
