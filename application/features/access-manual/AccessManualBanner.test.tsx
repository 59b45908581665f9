import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { transport } from '@/core/http';
import { UnexpectedErrorModalProvider } from '@/design-system';

import { AccessManualBanner } from './AccessManualBanner';

const respond = jest.spyOn(transport, 'request');
const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

test.each([
  { logged: false, path: '/v1/links-flow/general-user-manual-orvik' },
  { logged: true, path: '/v1/links-flow/logged-user-manual-orvik' },
])('opens the manual that the back end names ($path), and says when there is none', async ({ logged, path }) => {
  respond.mockResolvedValueOnce({ status: 200, data: { url: 'https://manual.example/guia' } });
  render(
    <UnexpectedErrorModalProvider>
      <AccessManualBanner logged={logged} />
    </UnexpectedErrorModalProvider>,
  );
  fireEvent.press(screen.getByRole('link', { name: 'Abrir o guia' }));
  await waitFor(() => expect(open).toHaveBeenLastCalledWith('https://manual.example/guia'));
  expect(respond.mock.lastCall?.[0]).toMatchObject({ url: path, method: 'get' });

  respond.mockResolvedValueOnce({ status: 204, data: '' });
  fireEvent.press(await screen.findByRole('link', { name: 'Abrir o guia' }));
  expect(await screen.findByRole('heading')).toBeTruthy();
});
