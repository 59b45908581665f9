import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, View } from 'react-native';

import { MarkedText } from '@/core/translations';

import { Alert } from '../display/Alert';
import { InfoCard } from '../display/InfoCard';
import { HelperText } from '../fields/HelperText';
import CustomCard from './CustomCard';
import { Text } from './Text';
import { Together } from './Together';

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
        <MarkedText text="<1>{{found}}</1> resultados" values={{ found }} components={{ 1: <Text bold /> }} />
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

test('phones read a fact out in one go and a code digit by digit; a card that is pressed stays one thing', () => {
  const fact = <InfoCard icon="assignment-filled" text="Protocolo" secondText="Número 31511001031" />;
  render(
    <>
      {fact}
      <CustomCard onPress={jest.fn()}>{fact}</CustomCard>
      <Text>
        Ligue para <Text bold>(85) 3265-0140</Text>
      </Text>
    </>,
  );
  const groups = () => screen.UNSAFE_getAllByType(Together).map((one) => one.findByType(View).props.accessible);
  expect(groups()).toEqual([true, false]);
  expect(screen.getAllByLabelText('Número 3 1 5 1 1 0 0 1 0 3 1')).toHaveLength(2);
  expect(screen.getByLabelText('Ligue para 8 5, 3 2 6 5, 0 1 4 0')).toBeTruthy();
});
