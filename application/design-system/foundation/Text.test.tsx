import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { Alert } from '../display/Alert';
import { HelperText } from '../fields/HelperText';
import { Text } from './Text';

jest.useFakeTimers();

const announced = () => {
  act(() => void jest.advanceTimersByTime(300));
  const { mock } = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  return mock.calls.splice(0).map(([text]) => text);
};

test('phones read out what shows up by itself and stays, once, and again when it changes', () => {
  const page = (found: number) => (
    <>
      <Text>Ana</Text>
      <Text aria-live="polite">
        <Text bold>{found}</Text> resultados
      </Text>
      <HelperText error>Informe o bairro.</HelperText>
      <HelperText error>Informe o bairro.</HelperText>
      <HelperText alwaysShow>Com o CEP</HelperText>
      <Alert role="alert" text="Senha incorreta" />
      <Alert text="Sem carência" />
    </>
  );
  render(page(0));
  act(() => void jest.advanceTimersByTime(299));
  screen.rerender(page(2));
  expect(announced()).toEqual(['Informe o bairro.', 'Senha incorreta', '2 resultados']);
  screen.rerender(page(2));
  screen.rerender(page(1));
  expect(announced()).toEqual(['1 resultados']);
});
