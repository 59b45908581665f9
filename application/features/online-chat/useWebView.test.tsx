import { act, renderHook, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { transport } from '@/core/http';
import { queryClient } from '@/core/query';
import { sessionStore } from '@/core/session/store';
import { FeatureNameEnum } from '@/core/toggles';
import { OverlayProvider, ToastProvider } from '@/design-system';

import { ChatRoomFlow, useWebView } from './index';

const respond = jest.spyOn(transport, 'request');
const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const member = { nmUsuarioC: 'JOSÉ LIMA', cdUsuarioC: '12&3', nuCpfC: '123', nuContratoC: '77' };

type Answer = { status: number; data: unknown };
let toggles: FeatureNameEnum[];
let chat: Answer;
let contacts: Answer;

const sent = () => respond.mock.calls.map(([request]) => request).filter(({ url }) => url?.includes('/chat-flow/'));

beforeEach(() => {
  queryClient.clear();
  jest.clearAllMocks();
  sessionStore.setState({ selectedBeneficiary: member });
  toggles = [];
  contacts = { status: 200, data: { contato: { telefone: '85999990000' } } };
  respond.mockImplementation(async ({ url = '', params }) => {
    if (url.includes('togglz'))
      return { status: 200, data: { enabled: toggles.includes((params as { name: FeatureNameEnum }).name) } };
    return url.includes('contacts') ? contacts : chat;
  });
});

afterAll(() => queryClient.clear());

const startChat = () =>
  renderHook(useWebView, {
    wrapper: ({ children }) => (
      <OverlayProvider>
        <ToastProvider>{children}</ToastProvider>
      </OverlayProvider>
    ),
  }).result;

async function openRoom(room: Parameters<ReturnType<typeof useWebView>['handleChangeRouteWebView']>[0]) {
  const result = startChat();
  await act(() => result.current.handleChangeRouteWebView(room));
  return result.current.loadingUrl;
}

test('opens the room that the back end names, encoded once, or the entrance of the chat', async () => {
  chat = { status: 200, data: { url: 'https://chat.example/?nome=JOSÉ LIMA&sala=%C3%A9' } };
  expect(await openRoom(ChatRoomFlow.SAC)).toBe('done');
  expect(sent()[0]?.params).toEqual({ roomType: 'C_DODIROV_APP_SAC', nmUsuario: 'JOSÉ LIMA' });
  expect(open).toHaveBeenLastCalledWith('https://chat.example/?nome=JOS%C3%89%20LIMA&sala=%C3%A9');

  chat = { status: 200, data: '' };
  await openRoom(ChatRoomFlow.SAC);
  expect(open.mock.lastCall?.[0]).toMatch(/calltype=C_DODIROV_APP_SAC&language=PT&nome=JOS%C3%89%20LIMA&login=12%263$/);

  sessionStore.setState({ selectedBeneficiary: undefined });
  await openRoom(ChatRoomFlow.SAC);
  expect(open).toHaveBeenCalledTimes(2);
});

test('a second press opens no second page, and a page asked for one person never opens for the next', async () => {
  chat = { status: 200, data: { url: 'https://chat.example/' } };
  const result = startChat();
  const press = () => result.current.handleChangeRouteWebView(ChatRoomFlow.SAC);
  await act(() => Promise.all([press(), press()]));
  expect(sent()).toHaveLength(1);
  expect(open).toHaveBeenCalledTimes(1);

  await act(() => {
    const opening = press();
    sessionStore.setState({ selectedBeneficiary: { ...member, cdUsuarioC: '456' } });
    return opening;
  });
  expect(open).toHaveBeenCalledTimes(1);
  await act(press);
  expect(open).toHaveBeenCalledTimes(2);
});

test('debts are talked about on a page of their own, once there is one, and never by message', async () => {
  toggles = [FeatureNameEnum.ROOM_CHAT];
  chat = { status: 200, data: { url: 'https://chat.example/negociar' } };
  await openRoom(ChatRoomFlow.DEBIT_NEGOTIATION);
  expect(open).toHaveBeenLastCalledWith('https://chat.example/negociar');

  queryClient.clear();
  toggles.push(FeatureNameEnum.DEBIT_NEGOTIATION_HELP);
  await openRoom(ChatRoomFlow.DEBIT_NEGOTIATION);
  expect(open.mock.lastCall?.[0]).toMatch(/\/modelo-5\?vq=VQ_CHAT_DODIROV_NEGOCIACAO$/);
  expect(sent()).toHaveLength(1);
});

describe('with the messaging channel', () => {
  const booking = { codigoTransferencia: 'APLICATIVO', MotivoDatransferencia: 'AGENDAR_CONSULTAS' };

  test.each([
    ['appointments', ChatRoomFlow.NO_HAS_SCHEDULE_HEALTH, true, 'canais_digitais', booking],
    ['appointments without their control', ChatRoomFlow.NO_HAS_SCHEDULE_HEALTH, false, 'continuar_atendimento', {}],
    ['anything else', ChatRoomFlow.SAC, true, 'continuar_atendimento', {}],
  ])('the operator writes to the member: %s', async (_, room, isControlled, templateName, transfer) => {
    toggles = [FeatureNameEnum.ROOM_CHAT, ...(isControlled ? [FeatureNameEnum.CONTROL_SCHEDULE_CHAT] : [])];
    chat = { status: 200, data: '' };
    await openRoom(room);
    expect(sent()[0]?.data).toEqual({
      destinations: [{ to: { phoneNumber: '85999990000' } }],
      whatsApp: { templateName, templateData: ['JOSÉ LIMA'], language: 'pt_BR' },
      additionalInformation: {
        contractNumber: '77',
        cpfNumberC: '00000000123',
        companyPlanCode: 14,
        userCodeC: '12&3',
        ...transfer,
      },
      channelId: 19,
    });
    expect(open.mock.lastCall?.[0]).toMatch(/\/(\d+)\?text=&app_absent=0&phone=\1$/);
  });

  test('a member whose phone is not known begins the conversation', async () => {
    toggles = [FeatureNameEnum.ROOM_CHAT];
    contacts = { status: 500, data: {} };
    chat = { status: 200, data: '' };
    await openRoom(ChatRoomFlow.SAC);
    expect(sent()[0]?.data).toMatchObject({ destinations: [{ to: { phoneNumber: '' } }] });
    expect(open).toHaveBeenCalledTimes(1);
  });
});

test.each([
  ['a room', [], 500],
  ['a transfer', [FeatureNameEnum.ROOM_CHAT], 201],
])('says that %s failed and can be pressed again', async (_, on, status) => {
  toggles = on;
  chat = { status, data: {} };
  expect(await openRoom(ChatRoomFlow.SAC)).toBe('done');
  expect(screen.getByText('Houve um erro, tente acessar novamente.')).toBeTruthy();
  expect(open).not.toHaveBeenCalled();
});
