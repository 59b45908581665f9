import { act, render, screen } from '@testing-library/react-native';

import { InApp } from '@/design-system/__fixtures__/InApp';

import { whyNoBooking } from './gate';
import { Defaulting } from './screens/Defaulting';

jest.mock('./gate');

test('a suspension that is lifted while its page shows sends nobody to their company', async () => {
  jest.mocked(whyNoBooking).mockReturnValueOnce('BOOKING_GATES.SUSPENDED');
  const { rerender } = render(<Defaulting kind="HEALTH" onBack={() => undefined} />, { wrapper: InApp });
  await act(async () => rerender(<Defaulting kind="EXAM" onBack={() => undefined} />));
  expect(screen.getByText(/está suspenso/)).toBeOnTheScreen();
});
