import { act, renderHook, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { transport } from '@/core/http';
import { sessionStore } from '@/core/session/store';
import { OverlayProvider, ToastProvider } from '@/design-system';

import { ChatRoomFlow, useWebView } from './index';

const respond = jest.spyOn(transport, 'request');
const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

const openRoom = async () => {
  const { result } = renderHook(useWebView, {
    wrapper: ({ children }) => (
      <OverlayProvider>
        <ToastProvider>{children}</ToastProvider>
      </OverlayProvider>
    ),
  });
  await act(() => result.current.handleChangeRouteWebView(ChatRoomFlow.SAC));
  return result.current.loadingUrl;
};

test('opens the room that the back end names, encoded once, or the entrance of the chat', async () => {
  await openRoom();
  expect(respond).not.toHaveBeenCalled();

  sessionStore.setState({ selectedBeneficiary: { nmUsuarioC: 'JOSÉ LIMA', cdUsuarioC: '12&3' } });
  respond.mockResolvedValueOnce({ status: 200, data: { url: 'https://chat.example/?nome=JOSÉ LIMA&sala=%C3%A9' } });
  expect(await openRoom()).toBe('done');
  expect(respond.mock.lastCall?.[0].params).toEqual({ roomType: 'C_DODIROV_APP_SAC', nmUsuario: 'JOSÉ LIMA' });
  expect(open).toHaveBeenLastCalledWith('https://chat.example/?nome=JOS%C3%89%20LIMA&sala=%C3%A9');

  respond.mockResolvedValueOnce({ status: 200, data: '' });
  await openRoom();
  expect(open.mock.lastCall?.[0]).toMatch(/calltype=C_DODIROV_APP_SAC&language=PT&nome=JOS%C3%89%20LIMA&login=12%263$/);
});

test('says that it failed and can be pressed again', async () => {
  open.mockClear();
  respond.mockResolvedValueOnce({ status: 500, data: {} });
  expect(await openRoom()).toBe('done');
  expect(screen.getByText('Houve um erro, tente acessar novamente.')).toBeTruthy();
  expect(open).not.toHaveBeenCalled();
});
