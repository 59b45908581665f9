import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { OverlayProvider, ToastProvider } from '@/design-system';

import { IdentityStep } from './IdentityStep';

test('whoever types quickly is judged by what stands there in the end', async () => {
  const onFilled = jest.fn();
  const onSubmit = jest.fn();
  render(
    <OverlayProvider>
      <ToastProvider>
        <IdentityStep title="Senha" intro="" isStrict clearErrors={jest.fn()} onFilled={onFilled} onSubmit={onSubmit} />
      </ToastProvider>
    </OverlayProvider>,
  );
  const type = (field: string, text: string) =>
    act(() => void fireEvent.changeText(screen.getByLabelText(field), text));
  const judged = () => act(() => new Promise((done) => setTimeout(done, 50)));
  type('Digite seu CPF, Carteirinha ou E-mail', '107.203.311-96');
  type('Digite sua data de nascimento', '10/05/198');
  await judged();
  expect(screen.getByText('Data de nascimento inválida.')).toBeOnTheScreen();

  type('Digite sua data de nascimento', '10/05/19');
  type('Digite sua data de nascimento', '10/05/1980');
  await judged();
  expect(screen.queryByText('Data de nascimento inválida.')).toBeNull();
  expect(onFilled).toHaveBeenCalledTimes(1);
});
