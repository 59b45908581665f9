import { getRealm } from '@/core/database';
import { transport } from '@/core/http';
import { sessionStore } from '@/core/session/store';
import type { SideBarResponse } from '@/core/vocabulary';
import type { BookingKind } from '@/features/booking-core';
import { goTo } from '@/navigation/moves';

import type { Opening } from './opening';
import { drawers, startBooking, startToggledBooking } from './startBooking';
import { openBooking } from './ways';

jest.mock('@/navigation/moves', () => ({ goTo: jest.fn() }));
jest.mock('@/navigation/place', () => ({ holdPress: () => () => true }));

let areNewFlowsOn = true;
const opened = () => {
  const [navigator, , params, opening] = jest.mocked(goTo).mock.lastCall ?? [];
  return [navigator, (params as { schedulingType: string }).schedulingType, (opening as Opening).step];
};

beforeEach(() => {
  jest.clearAllMocks();
  areNewFlowsOn = true;
  jest.spyOn(transport, 'request').mockImplementation(async () => ({ status: 200, data: { enabled: areNewFlowsOn } }));
  Object.assign(drawers, { askKind: jest.fn(), confirmBooking: jest.fn() });
});

test.each<[BookingKind, string, string]>([
  ['HEALTH', 'ScheduleNavigatorV2', 'place'],
  ['TELECONSULTATION', 'ScheduleNavigatorV2', 'choice'],
  ['ODONTO', 'ScheduleNavigator', 'place'],
  ['EXAM', 'ScheduleExamNavigator', 'place'],
])('a confirmed %s begins in %s at its %s', async (kind, navigator, step) => {
  await openBooking(kind);
  expect(opened()).toEqual([navigator, kind, step]);
});

test('exams have their older flow while the newer one is off', async () => {
  areNewFlowsOn = false;
  await openBooking('EXAM');
  expect(opened()).toEqual(['ScheduleNavigator', 'EXAM', 'place']);
});

test('a slow answer leads nobody into the older flow', async () => {
  await openBooking('EXAM');
  jest.spyOn(transport, 'request').mockReturnValue(new Promise(() => {}));
  jest.useFakeTimers();
  const opening = openBooking('EXAM');
  await jest.advanceTimersByTimeAsync(3000);
  await opening;
  jest.useRealTimers();
  expect(opened()[0]).toBe('ScheduleExamNavigator');
});

test('services and guides lead to the older flow of consultations while the newer one is off', async () => {
  await be({});
  await startToggledBooking('HEALTH');
  expect(drawers.confirmBooking).toHaveBeenCalledWith('HEALTH', undefined);
  areNewFlowsOn = false;
  await startToggledBooking('TELECONSULTATION');
  expect(opened()).toEqual(['ScheduleNavigator', 'TELECONSULTATION', 'initialOptions']);
  await startToggledBooking('EXAM');
  expect(drawers.confirmBooking).toHaveBeenLastCalledWith('EXAM', undefined);
});

interface Situation {
  inDefault?: boolean;
  viaAdministrator?: boolean;
  contract?: string;
  plan?: string;
  company?: object;
}
async function be({ inDefault, viaAdministrator, contract = 'INDIVIDUAL', plan = 'SAUDE+ODONTO', company }: Situation) {
  sessionStore.setState({
    selectedPlan: { tipoPlanoC: plan },
    selectedBeneficiary: { tipoPlanoC: plan },
    infosBeneficiary: {
      beneficiary: { tipoContratacao: contract },
      sideBar: {
        flUsuarioInadimplente: inDefault,
        flAdministradora: viaAdministrator,
      },
      accesses: {},
    } as SideBarResponse,
  });
  await (
    await getRealm()
  ).write((writer) => {
    writer.deleteAll('BeneficiaryDetail');
    if (company) writer.create('BeneficiaryDetail', { id: 1, cdEmpresaCTO: '5501', ...company });
  });
}

const company = 'COLETIVO EMPRESARIAL';
const withPassword = { ativoCTO: true, exigeSenhaCTO: true };

test.each<[string, Situation, BookingKind, unknown]>([
  ['a free plan', {}, 'HEALTH', 'drawer'],
  ['a company in default', { inDefault: true, contract: company }, 'HEALTH', 'defaulting'],
  // A dentist's flow looks at this itself.
  ['a company in default', { inDefault: true, contract: company }, 'ODONTO', 'drawer'],
  ['an administrator in default', { inDefault: true, viaAdministrator: true }, 'EXAM', 'defaulting'],
  ['debts of their own', { inDefault: true }, 'HEALTH', 'drawer'],
  ["a company's password", { company: withPassword }, 'TELECONSULTATION', 'companyPassword'],
  ["a company's password", { company: withPassword }, 'ODONTO', 'drawer'],
  ['default before the password', { inDefault: true, contract: company, company: withPassword }, 'EXAM', 'defaulting'],
  ['a company that closed booking', { company: { ativoCTO: false } }, 'EXAM', 'defaulting'],
])('who has %s (%j) and books %s', async (_, situation, kind, way) => {
  await be(situation);
  expect(await startBooking(kind)).toBe(way === 'drawer');
  if (way === 'drawer') expect(drawers.confirmBooking).toHaveBeenCalledWith(kind, undefined);
  else expect(opened().slice(1)).toEqual([kind, way]);
});

test('without a kind the member is asked, unless the plan has only one', async () => {
  await be({});
  await startBooking();
  expect(drawers.askKind).toHaveBeenCalled();
  await be({ plan: 'ODONTO' });
  await startBooking();
  expect(opened()).toEqual(['ScheduleNavigator', 'ODONTO', undefined]);
});
