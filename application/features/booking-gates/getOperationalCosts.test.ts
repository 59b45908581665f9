import { getRealm } from '@/core/database';

import { getOperationalCosts, TypeOperationalCosts } from './getOperationalCosts';

const { RequirePassword, BlockedAccess, AllowedAccess } = TypeOperationalCosts;

test.each([
  [undefined, { typeOperationalCosts: AllowedAccess }],
  [{ ativoCTO: false }, { typeOperationalCosts: AllowedAccess }],
  [
    { cdEmpresaCTO: '5501', ativoCTO: true, exigeSenhaCTO: true },
    { typeOperationalCosts: RequirePassword, cdEmpresa: '5501' },
  ],
  [{ cdEmpresaCTO: '5501', ativoCTO: true }, { typeOperationalCosts: AllowedAccess }],
  [{ cdEmpresaCTO: '5501', exigeSenhaCTO: true }, { typeOperationalCosts: BlockedAccess }],
])('a company that says %j', async (detail, result) => {
  const realm = await getRealm();
  await realm.write((writer) => {
    writer.deleteAll('BeneficiaryDetail');
    if (detail) writer.create('BeneficiaryDetail', { id: 1, ...detail });
  });
  expect(await getOperationalCosts()).toEqual(result);
});
