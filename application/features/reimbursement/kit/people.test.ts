import { nameAmong } from './people';

test('father and son of one name are told apart by their cards, everybody else by name', () => {
  const father = { userCode: '11001', fullName: 'ANTÔNIO SALES' };
  const son = { userCode: '11002', fullName: 'ANTÔNIO SALES FILHO', fullSocialName: 'ANTÔNIO SALES' };
  const rita = { userCode: '11003', fullName: 'RITA SALES' };
  const all = [father, son, rita];
  expect(all.map((one) => nameAmong(all, one))).toEqual([
    'ANTÔNIO SALES - 11001',
    'ANTÔNIO SALES - 11002',
    'RITA SALES',
  ]);
});
