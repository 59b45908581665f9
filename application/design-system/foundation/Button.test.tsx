import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { colors } from '../theme';
import { Button } from './Button';

const button = () => screen.getByRole('button');
const label = () => StyleSheet.flatten(screen.getByText('Enviar').props.style);

test('a filled button keeps its label white unless told otherwise', () => {
  const { rerender } = render(
    <Button mode="contained" color="#123456" labelStyle={{ letterSpacing: 3 }}>
      Enviar
    </Button>,
  );
  expect(label()).toMatchObject({ color: colors.WHITE, letterSpacing: 0.46 });
  expect(button()).toHaveStyle({ backgroundColor: '#123456' });
  rerender(
    <Button mode="outlined" color="#123456" labelStyle={{ color: 'red' }}>
      Enviar
    </Button>,
  );
  expect(label().color).toBe('red');
});

test.each([
  ['disabled', { disabled: true }, colors.GRAY_TRANSPARENT, '#E0E0E0'],
  ['loading', { loading: true }, colors.PRIMARY, colors.BUTTON_PRIMARY_BORDER],
])('a %s button does nothing', (_, state, labelColor, borderColor) => {
  const onPress = jest.fn();
  render(
    <Button mode="outlined" onPress={onPress} {...state}>
      Enviar
    </Button>,
  );
  fireEvent.press(button());
  expect(onPress).not.toHaveBeenCalled();
  expect(label().color).toBe(labelColor);
  expect(button()).toHaveStyle({ borderColor });
});

test('presses in quick succession count once, and the newest action runs', () => {
  jest.useFakeTimers();
  const [first, second] = [jest.fn(), jest.fn()];
  const { rerender } = render(
    <Button debounceOnPressTime={2000} onPress={first}>
      Enviar
    </Button>,
  );
  fireEvent.press(button());
  rerender(
    <Button debounceOnPressTime={2000} onPress={second}>
      Enviar
    </Button>,
  );
  act(() => jest.advanceTimersByTime(500));
  fireEvent.press(button());
  expect([first, second].map((action) => action.mock.calls.length)).toEqual([1, 0]);
  act(() => jest.advanceTimersByTime(1501));
  fireEvent.press(button());
  expect(second).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test.each([
  ['ios', 360, 800, 16],
  ['ios', 360, 640, 14],
  ['android', 360, 640, 14],
  ['ios', 300, 800, 14],
  ['ios', 1366, 640, 16],
])('letters on %s in a window of %d by %d', (os, width, height, expected) => {
  jest.isolateModules(() => {
    const { Dimensions, PixelRatio, Platform } = require('react-native');
    jest.replaceProperty(Platform, 'OS', os);
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
    jest.spyOn(PixelRatio, 'get').mockReturnValue(2);
    expect(require('./normalize').normalize(16)).toBe(expected);
  });
  jest.restoreAllMocks();
});
