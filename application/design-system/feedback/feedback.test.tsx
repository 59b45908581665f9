import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { showExpiredToken, showUnexpectedError } from '@/core/feedback';
import { useFeatureFlagQuery } from '@/core/toggles';
import { goHome, goTo } from '@/navigation/moves';

import { ProfileRequiredModal, WrongContactInfoModalWarning } from './ContactModals';
import { ExpiredTokenModalProvider, useExpiredTokenModal } from './ExpiredTokenModal';
import { Link } from './Link';
import { SearchFilter } from './search-filter';
import { UnexpectedErrorModalProvider, useUnexpectedErrorModal } from './UnexpectedErrorModal';

jest.mock('@/navigation/moves', () => ({
  ...jest.requireActual('@/navigation/moves'),
  goTo: jest.fn(),
  goHome: jest.fn(),
}));
jest.mock('@/core/toggles', () => ({
  ...jest.requireActual('@/core/toggles'),
  useFeatureFlagQuery: jest.fn(() => ({ data: false })),
}));
beforeEach(jest.clearAllMocks);

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const home = { navigator: 'StartNavigator', screen: 'Start' };

test('the unexpected error shows once, offers the last way out given and forgets it when closed', () => {
  const mounted = jest.fn();
  function Screen() {
    const { showUnexpectedErrorModal } = useUnexpectedErrorModal();
    useEffect(mounted, []);
    return <Text onPress={() => showUnexpectedErrorModal()}>again</Text>;
  }
  render(<Screen />, { wrapper: UnexpectedErrorModalProvider });

  act(() => showUnexpectedError({ navigator: 'ReimbursementNavigator', screen: 'ServicesSelection' }));
  act(() => showUnexpectedError(home));
  act(() => showUnexpectedError());
  expect(screen.getAllByText('Não foi possível prosseguir com a solicitação')).toHaveLength(1);
  press('Voltar para tela inicial');
  expect(goTo).toHaveBeenCalledWith('StartNavigator', 'Start');
  expect(screen.queryByText('Aviso')).toBeNull();

  fireEvent.press(screen.getByText('again'));
  expect(screen.queryByText('Voltar para tela inicial')).toBeNull();
  press('Tentar novamente');
  expect(screen.queryByText('Aviso')).toBeNull();
  expect(mounted).toHaveBeenCalledTimes(1);
});

test('two refused requests show one expired access; outside their providers the accessors are empty', () => {
  render(<Text>screen</Text>, { wrapper: ExpiredTokenModalProvider });
  act(showExpiredToken);
  act(showExpiredToken);
  fireEvent.press(screen.getByText('Fechar'));
  expect(screen.queryByText('Acesso expirado')).toBeNull();
  act(showExpiredToken);
  expect(screen.getByText(/realize o login novamente/)).toBeTruthy();
  fireEvent.press(screen.getByText('Fechar'));

  let accessors = {};
  const Outside = () => {
    accessors = { ...useExpiredTokenModal(), ...useUnexpectedErrorModal() };
    return null;
  };
  render(<Outside />);
  expect(accessors).toEqual({});
});

test.each([
  [true, ['MyProfileV2Navigator', 'RegistrationData']],
  [false, ['AccountOptions']],
])('missing contact data lead to the profile that the member has (new: %s)', async (isNew, route) => {
  jest.mocked(useFeatureFlagQuery).mockReturnValue({ data: isNew } as ReturnType<typeof useFeatureFlagQuery>);
  const leave = jest.fn();
  const { unmount } = render(<WrongContactInfoModalWarning visible wrongField="PHONE" onDismiss={leave} />);
  expect(screen.getByText(/seu celular/)).toBeTruthy();
  press('Ir para o meu perfil');
  expect(leave).toHaveBeenCalledTimes(1);
  expect(jest.mocked(goTo).mock.lastCall?.filter(Boolean)).toEqual(route);

  unmount();
  render(<ProfileRequiredModal visible onClose={leave} />);
  press('Ir para o meu perfil');
  await waitFor(() => expect(goTo).toHaveBeenCalledTimes(2));
  press('Voltar para a tela inicial');
  await waitFor(() => expect(goHome).toHaveBeenCalledTimes(1));
  expect(leave).toHaveBeenCalledTimes(3);
});

test('a link that is switched off leads nowhere', () => {
  const follow = jest.fn();
  render(
    <Link disabled onPress={follow}>
      Saber mais
    </Link>,
  );
  fireEvent.press(screen.getByRole('link', { name: 'Saber mais' }));
  expect(follow).not.toHaveBeenCalled();
});

test('the initials above a list report place and letter as given', () => {
  const onLetterPress = jest.fn();
  render(<SearchFilter.AlphabeticalFilter letters={['b', 'd']} onLetterPress={onLetterPress} />);
  press('D');
  expect(onLetterPress).toHaveBeenCalledWith({ index: 1, letter: 'd' });
});
