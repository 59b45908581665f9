import { getRealm, type Beneficiary } from '@/core/database';

import { BeneficiaryOfflineService, saveSelection } from './BeneficiaryOfflineService';

const service = new BeneficiaryOfflineService();
const ana = { nuContrato: '1', nmUsuarioC: "ANA D'ÁVILA", nuCpfC: '00123456789', cdUsuarioC: '10' };
const bia = { ...ana, nmUsuarioC: 'BIA', cdUsuarioC: '11' };
const caio = { nuContrato: '2', nmUsuarioC: 'CAIO', nuCpfC: '3', cdUsuarioC: '20' };
const names = async () => (await service.getAllBeneficiaries()).map(({ nmUsuarioC }) => nmUsuarioC);
const selected = async () => [
  (await service.getBySelectedPlans())?.nuContrato,
  (await service.getBySelectedBeneficiaries())?.cdUsuarioC,
];

beforeEach(async () => {
  await service.deleteAllBeneficiaries();
  await service.deleteAllPlans();
  // All at once, as callers do.
  await Promise.all([ana, bia, caio].map((beneficiary) => service.registerBeneficiary(beneficiary)));
  await service.registerPlan({ nuContrato: '1', beneficiariesCount: 2 });
  await service.registerPlan({ nuContrato: '2', beneficiariesCount: 1 });
  await service.updateSelectedPlan('1');
  await service.updateSelectedBeneficiary('1', "ANA D'ÁVILA", '10');
});

test('a beneficiary is stored once, with a number for a code too, and keeps id and selection when changed', async () => {
  const before = (await service.getByNuContratoBeneficiaries('1'))[0];
  const again = { ...ana, cdUsuarioC: 10 as unknown as string, nmPlano: 'OURO', selected: false };
  await service.registerBeneficiary(again);
  expect((await service.getByNuContratoBeneficiaries('1'))[0]).toEqual(before);
  await service.registerBeneficiary(again, true);
  expect((await service.getByNuContratoBeneficiaries('1'))[0]).toEqual({ ...before, nmPlano: 'OURO' });
  expect(await names()).toHaveLength(3);
  await service.registerPlan({ nuContrato: '1', beneficiariesCount: 5 });
  expect((await service.getAllPlans()).map((plan) => plan.beneficiariesCount)).toEqual([2, 1]);
});

test('the selection moves as a whole, also to somebody who was not stored', async () => {
  const realm = await getRealm();
  const dora = { nuContrato: '3', nmUsuarioC: 'DORA', cdUsuarioC: '30' };
  await realm.write((writer) => saveSelection(writer, dora, { nuContrato: '3', nmPlano: 'PRATA' }));
  expect(await selected()).toEqual(['3', '30']);
  expect(realm.objects('Beneficiary').filter((beneficiary) => beneficiary.selected)).toHaveLength(1);
  await service.updateSelectedBeneficiary('1', 'nobody', '');
  await service.updateSelectedPlan('none');
  expect(await selected()).toEqual([undefined, undefined]);
});

test('a new list of one contract leaves the others alone and the selection in place', async () => {
  const eva: Beneficiary = { ...ana, nmUsuarioC: 'EVA', cdUsuarioC: '12' };
  await service.replaceBeneficiaries([ana, eva, eva], '1');
  expect(await names()).toEqual([ana.nmUsuarioC, 'CAIO', 'EVA']);
  expect(await selected()).toEqual(['1', '10']);
  await service.refreshPlans([{ nuContrato: '1', nmPlano: 'OURO', acessoSuspenso: true }]);
  expect(await service.getAllPlans()).toEqual([
    { nuContrato: '1', nmPlano: 'OURO', acessoSuspenso: true, beneficiariesCount: 2, selected: true },
  ]);
  expect(await names()).toEqual([ana.nmUsuarioC, 'EVA']);
});
