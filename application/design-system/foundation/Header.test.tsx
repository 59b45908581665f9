import { fireEvent, render, screen } from '@testing-library/react-native';

import { CustomHeader } from './CustomHeader';
import { CustomRowInHeaderInfoVariation, Header } from './Header';

test('the header names plan and beneficiary, and closes the way it goes back', () => {
  const [goBack, onPressChange] = [jest.fn(), jest.fn()];
  const header = { title: 'Autorizações', goBack, onPressChange, plan: 'Essencial' };
  const { rerender } = render(
    <Header {...header} customRowType={CustomRowInHeaderInfoVariation.USERNAME} username="MARIA DAS DORES DA SILVA" />,
  );
  expect(screen.getByText('Essencial')).toBeTruthy();
  expect(screen.getByText('Maria das Dores da Silva')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Voltar'));
  fireEvent.press(screen.getByLabelText('Fechar'));
  expect(goBack).toHaveBeenCalledTimes(2);
  fireEvent.press(screen.getByText('Alterar beneficiário'));
  expect(onPressChange).toHaveBeenCalledTimes(1);

  rerender(
    <Header
      {...header}
      hidePlan
      hideRightButton
      withoutChange
      customRowType={CustomRowInHeaderInfoVariation.LOCATION}
      location={{ city: 'SÃO JOSÉ DOS CAMPOS', state: 'SP' }}
    />,
  );
  expect(screen.getByText('São José dos Campos - Sp')).toBeTruthy();
  expect(screen.queryByText('Essencial')).toBeNull();
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('the logo takes the place of title and buttons', () => {
  render(<CustomHeader showLogoImage title="Início" leftButtonAction={jest.fn()} rightButtonAction={jest.fn()} />);
  expect(screen.getByRole('img', { name: 'Corvane Valdorine' })).toBeTruthy();
  expect(screen.queryByText('Início')).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
});
