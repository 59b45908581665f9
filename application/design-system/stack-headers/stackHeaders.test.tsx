/*
 * Renders the stack headers through the folder's index and checks which title, logo, side actions
 * and background art each one draws. The connected side actions and the theme live in module-wide
 * state, so what one test sets is still there for the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image, Text } from 'react-native';

import { useThemeStore } from '../theme';
import { connectSideActions, HeaderSignedIn, HeaderSignedInTheme, HeaderSignedOff } from './index';

const navigation = { goBack: jest.fn() };
const route = { key: 'r', name: 'Route' };
const logo = () => screen.queryByRole('img', { name: 'Corvane Valdorine' });

// A string `headerTitle` wins, a function is passed over for `title`, and with neither the route's
// name stands in.
test.each([
  [{ headerTitle: 'Header', title: 'Title' }, 'Header'],
  [{ headerTitle: () => null, title: 'Title' }, 'Title'],
  [{}, 'Route'],
])('signed off, a pushed screen shows its own title: %j', (options, title) => {
  render(<HeaderSignedOff navigation={navigation} route={route} options={options} back={{}} />);
  expect(screen.getByRole('heading', { name: title })).toBeTruthy();
  expect(logo()).toBeNull();
});

test('signed in, the way back carries the title of the screen it leads to; without one there is the logo', () => {
  // Connecting comes before rendering: `SideActions` reads a plain variable, and changing that
  // redraws nothing by itself.
  connectSideActions(() => <Text>side</Text>);
  render(<HeaderSignedIn navigation={navigation} back={{ title: 'Ajuda' }} />);
  expect(screen.getByRole('heading', { name: 'Ajuda' })).toBeTruthy();
  expect(screen.getByText('side')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);

  screen.rerender(<HeaderSignedIn navigation={navigation} showSideActions={false} />);
  expect(logo()).toBeTruthy();
  expect(screen.queryByRole('heading')).toBeNull();
  expect(screen.queryByText('side')).toBeNull();
});

test('the art of a plan line stands behind the themed header alone', () => {
  const pictures = () => screen.UNSAFE_getAllByType(Image).length;
  render(<HeaderSignedInTheme navigation={navigation} shouldShowBackgroundLogo />);
  expect(pictures()).toBe(1);
  act(() => useThemeStore.getState().setThemeFromWallet('orbelle'));
  // The logo, the frame and the emblem make 3.
  expect(pictures()).toBe(3);
  // `screen` now looks at this second render. The variant is still orbelle, yet the plain header
  // has just its logo.
  render(<HeaderSignedIn navigation={navigation} />);
  expect(pictures()).toBe(1);
});
