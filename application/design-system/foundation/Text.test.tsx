import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { Alert } from '../display/Alert';
import { HelperText } from '../fields/HelperText';
import { Text } from './Text';

const announced = () =>
  jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls.map(([text]) => text);

test('phones read out what shows up by itself, and again when it changes', () => {
  const page = (found: number) => (
    <>
      <Text>Ana</Text>
      <Text aria-live="polite">
        <Text bold>{found}</Text> resultados
      </Text>
      <HelperText error>Informe o bairro.</HelperText>
      <HelperText alwaysShow>Com o CEP</HelperText>
      <Alert role="alert" text="Senha incorreta" />
      <Alert text="Sem carência" />
    </>
  );
  render(page(2));
  expect(announced()).toEqual(['2 resultados', 'Informe o bairro.', 'Senha incorreta']);
  screen.rerender(page(2));
  screen.rerender(page(1));
  expect(announced().slice(3)).toEqual(['1 resultados']);
});
