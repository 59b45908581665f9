import { fireEvent, render, screen } from '@testing-library/react-native';

import { AuthContextProvider } from '@/core/session';
import { changeSession } from '@/core/session/store';

import { RateAppModal } from './RateAppModal';

let mockCards: object[];
jest.mock('@/features/member-card', () => ({
  useUserCard: () => ({ getInfosBeneficiariesUserCard: async () => mockCards }),
}));

const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);

beforeEach(() => {
  globalThis.__recorded = [];
  changeSession({ selectedBeneficiary: { nmUsuarioC: 'ANA' } } as never);
});

test('an opinion is told under the code of the card', async () => {
  mockCards = [{ nmUsuarioC: 'BIA' }, { nmUsuarioC: 'ANA', cdUsuarioC: 42 }];
  render(<RateAppModal visible />, { wrapper: AuthContextProvider });
  press('Não estou gostando');
  fireEvent.changeText(screen.getByLabelText('Digite sua mensagem'), 'Trava.');
  press('Confirmar');
  expect(await screen.findByText('Avaliação enviada com sucesso')).toBeTruthy();
  expect(globalThis.__recorded).toEqual([
    {
      service: 'analytics',
      name: 'gostando_app_report',
      details: { gostando_crv: 'true', comentario: 'Trava.', beneficiario: '42' },
    },
  ]);
});

test('nothing is called sent that was not', async () => {
  mockCards = [];
  const onDismiss = jest.fn();
  render(<RateAppModal visible onDismiss={onDismiss} />, { wrapper: AuthContextProvider });
  press('Estou gostando');
  press('Confirmar');
  expect(await screen.findByText('Ocorreu um erro ao enviar a avaliação')).toBeTruthy();
  press('Fechar');
  expect(onDismiss).toHaveBeenCalled();
  expect(screen.getByText('Você está gostando do aplicativo?')).toBeTruthy();
});
