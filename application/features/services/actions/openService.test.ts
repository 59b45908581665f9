import { Linking } from 'react-native';

import { transport } from '@/core/http';
import { RegisterEvent } from '@/core/reporting';
import type { TeleHealthUrgency } from '@/features/urgent-care';
import { goTo } from '@/navigation/moves';

import { openService, type Pressed } from './openService';

jest.mock('@/navigation/moves', () => ({ goTo: jest.fn() }));
jest.mock('@/navigation/place', () => ({
  holdPlace: () => () => mockIsHere,
  holdPress: () => () => mockIsHere,
  holdOverlay: () => () => mockIsHere,
}));
jest.mock('@/core/reporting', () => ({ ...jest.requireActual('@/core/reporting'), RegisterEvent: jest.fn() }));

const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const urgency = {
  getHomeDetailsMutate: jest.fn(),
  handleOpenTeleUrgencyDrawer: jest.fn(),
} as unknown as TeleHealthUrgency;
const press = (id: Pressed['id'], more: Partial<Pressed> = {}) =>
  openService({ id, isCounted: true, ...more }, urgency);

let mockIsHere: boolean;
let toggles: boolean;
let answer: { status: number; data?: unknown };
beforeEach(() => {
  jest.clearAllMocks();
  toggles = true;
  mockIsHere = true;
  answer = { status: 200, data: { url: 'https://pagina.example' } };
  jest
    .spyOn(transport, 'request')
    .mockImplementation(async ({ url }) =>
      url?.includes('togglz') ? { status: 200, data: { enabled: toggles } } : answer,
    );
});

test.each<[Pressed['id'], unknown[], unknown[]]>([
  [
    'AGENDAR_CONSULTA',
    ['ScheduleNavigatorV2', undefined, { schedulingType: 'HEALTH', booking: expect.any(String) }, {}],
    ['ScheduleNavigator'],
  ],
  [
    'AUTORIZACOES_SAUDE',
    ['SolicitationAuthorizationNavigator', 'AuthorizationsList', { flow: 'health' }],
    ['Embed', undefined, { title: 'Autorização de procedimentos', url: 'https://pagina.example', noMargin: true }],
  ],
  ['AUTORIZACOES_ODONTO', ['SolicitationAuthorizationNavigator', undefined, { flow: 'odonto' }], ['Embed']],
])('%s opens in the newest way that is on', async (id, on, off) => {
  await press(id);
  expect(jest.mocked(goTo).mock.lastCall).toEqual(on);
  toggles = false;
  await press(id);
  expect(jest.mocked(goTo).mock.lastCall?.slice(0, off.length)).toEqual(off);
});

test('exam results leave the app while their own screens are off', async () => {
  toggles = false;
  await press('RESULTADOS_DE_EXAMES');
  expect(open).toHaveBeenCalledWith('https://pagina.example');
});

test('an answer that is no address fails, and nothing opens', async () => {
  for (const bad of [
    { status: 500, data: 'https://erro.example' },
    { status: 200, data: 'Clube fora do ar' },
  ]) {
    answer = bad;
    await expect(press('CLUBE_DE_VANTAGENS')).rejects.toThrow('Failed to return url');
  }
  answer = { status: 500 };
  await expect(press('AUTORIZACOES_SAUDE', {})).resolves.toBeUndefined();
  toggles = false;
  await expect(press('AUTORIZACOES_SAUDE')).rejects.toThrow('Erro ao buscar link');
  expect(open).not.toHaveBeenCalled();
});

test('the letter travels in memory, not in the address bar', async () => {
  answer = { status: 200, data: new TextEncoder().encode('%PDF').buffer };
  await press('CARTA_DE_PERMANENCIA');
  expect(goTo).toHaveBeenCalledWith('PreviewPdfFile', undefined, undefined, {
    document: {
      kind: 'letter',
      name: 'carta_permanencia',
      source: { base64: `data:application/pdf;base64,${btoa('%PDF')}` },
    },
    onFailed: expect.any(Function),
  });
});

test('whoever has moved on before the answer came is left where they are', async () => {
  mockIsHere = false;
  await press('CLUBE_DE_VANTAGENS');
  await press('AGENDAR_CONSULTA');
  expect(open).not.toHaveBeenCalled();
  expect(goTo).not.toHaveBeenCalled();
});

test('only the full menu counts presses', async () => {
  await press('DEMONSTRATIVO_DE_IR', { isCounted: false });
  expect(RegisterEvent).not.toHaveBeenCalled();
  await press('DEMONSTRATIVO_DE_IR');
  expect(RegisterEvent).toHaveBeenCalledWith('click_demonstrativo_ir');
});
