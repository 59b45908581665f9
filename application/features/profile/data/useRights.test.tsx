import { renderHook } from '@testing-library/react-native';

import { useRights } from './useRights';

const mockSession = { person: {}, plan: {}, refund: false, isOwn: true };
jest.mock('@/core/session', () => ({
  useAuth: () => ({
    selectedBeneficiary: mockSession.person,
    selectedPlan: mockSession.plan,
    infosBeneficiary: { accesses: { refund: mockSession.refund } },
  }),
  useIsAccountLogged: () => ({ data: mockSession.isOwn }),
}));

test.each([
  ['a holder with reimbursements', {}, true, true],
  ['one without', { refund: false }, false, false],
  ['one on a dental plan', { plan: { tipoPlanoC: 'ODONTO' } }, true, false],
  ["somebody else's account", { isOwn: false }, false, false],
  ['a dependant', { person: { tipoUsuarioC: 'DEPENDENTE' } }, false, false],
])('who keeps a bank account here: %s', (_, change, hasRefund, showBankData) => {
  const holder = { person: { tipoUsuarioC: 'TITULAR' }, plan: { tipoPlanoC: 'SAUDE' }, refund: true, isOwn: true };
  Object.assign(mockSession, holder, change);
  expect(renderHook(useRights).result.current).toMatchObject({ hasRefund, showBankData });
});
