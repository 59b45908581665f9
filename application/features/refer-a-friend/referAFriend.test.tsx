import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { transport } from '@/core/http';

import { TrevanseCard } from './index';

const respond = jest.spyOn(transport, 'request');
const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

test("opens the member's own page, and says where they came from", async () => {
  respond.mockResolvedValue({ status: 500, data: 'https://wrong.example' });
  render(<TrevanseCard />);
  const card = screen.getByRole('button', { name: /Indique e ganhe/ });
  fireEvent.press(card);
  await waitFor(() => expect(respond).toHaveBeenCalledTimes(1));
  await screen.findByText('Ver');
  expect(open).not.toHaveBeenCalled();

  respond.mockResolvedValue({ status: 200, data: 'https://indique.example/m1' });
  fireEvent.press(card);
  await waitFor(() => expect(open).toHaveBeenCalledWith('https://indique.example/m1'));
  expect(respond.mock.lastCall?.[0]).toMatchObject({ params: { utm_medium: 'banner_drawer' } });
});
