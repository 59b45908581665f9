import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { OverlayProvider, ToastProvider } from '@/design-system';

import { emptyCase, Flow, newEstimate, useKnown, type EstimateState } from '../store';
import { Conclusion } from './Conclusion';

import '../../texts';

const created = { protocol: 'P', protocolCode: 1, request: 'N77', requestCode: 2, patientName: '', modality: '' };
const form = { ...emptyCase, description: 'Cirurgia' };
const sent = (): EstimateState => ({
  ...newEstimate(),
  form,
  created: { ...created, description: 'Cirurgia' },
  files: [{ name: 'a.pdf', code: 1 }],
});
const BeneficiaryData = () => <Text>{JSON.stringify(useKnown((known) => known))}</Text>;

test('a further case after one that was sent knows nothing of it', async () => {
  render(
    <OverlayProvider>
      <ToastProvider>
        <NavigationContainer>
          <Flow
            steps={{
              Conclusion: { Screen: Conclusion, initialParams: { date: '05/03/2024', request: 'N77' } },
              BeneficiaryData: { Screen: BeneficiaryData },
            }}
            known={sent}
          />
        </NavigationContainer>
      </ToastProvider>
    </OverlayProvider>,
  );
  expect(await screen.findByText('N77')).toBeOnTheScreen();
  expect(screen.getByText('05/03/2024')).toBeOnTheScreen();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Fazer nova solicitação' })));
  expect(await screen.findByText(JSON.stringify(newEstimate()))).toBeOnTheScreen();
});
