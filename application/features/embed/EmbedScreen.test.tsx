import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import type { Beneficiary } from '@/core/database';
import { keyValue } from '@/core/platform/keyValue';
import { AuthContextProvider } from '@/core/session';
import { changeSession } from '@/core/session/store';
import { carry } from '@/navigation/carried';
import { goBack, goHome } from '@/navigation/moves';

import { EmbedScreen, type EmbedParams } from './EmbedScreen';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (effect: () => void) => require('react').useEffect(effect, [effect]),
}));
jest.mock('@/navigation/moves', () => ({
  ...jest.requireActual('@/navigation/moves'),
  goBack: jest.fn(),
  goHome: jest.fn(),
}));

const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
const open = (params: EmbedParams) => render(<EmbedScreen route={{ params }} />, { wrapper: AuthContextProvider });

test('shows the page and tells the caller before the member leaves', async () => {
  const onEmbedScreenClose = jest.fn();
  const params = { url: 'https://portal.example/a', title: 'Portal', carried: carry({ onEmbedScreenClose }) };
  const { rerender } = open(params);
  const page = await screen.findByLabelText('Portal');
  expect(page.props.source).toEqual({ uri: params.url });
  // Until it is there, an empty screen would look as if nothing came.
  fireEvent(page, 'loadProgress', { nativeEvent: { progress: 0.8 } });
  expect(screen.getByText('Carregando...')).toBeTruthy();
  fireEvent(page, 'loadProgress', { nativeEvent: { progress: 0.9 } });
  expect(screen.queryByText('Carregando...')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  expect(onEmbedScreenClose).toHaveBeenCalledTimes(1);
  expect(goBack).toHaveBeenCalledTimes(1);

  rerender(<EmbedScreen route={{ params: { ...params, hasClose: true } }} />);
  expect(screen.queryByRole('button', { name: 'Voltar' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  expect(goHome).toHaveBeenCalledTimes(1);
});

test.each([
  // oxlint-disable-next-line no-script-url
  ['a script', 'javascript:alert(1)'],
  ['a file of the phone', 'file:///data/token'],
  ['no address', undefined],
  ['an address the phone cannot open', 'https://nobody.example'],
])('does not load %s', async (_, url) => {
  canOpen.mockResolvedValue(false);
  open({ url, title: 'Portal' });
  expect(await screen.findByText('Não conseguimos abrir a página Portal')).toBeTruthy();
  expect(screen.queryByLabelText('Portal')).toBeNull();
});

test('on an iPhone a page still knows who has changed to their other plan, but nobody else', async () => {
  await keyValue.removeItem('@Storage:PageVisitor');
  canOpen.mockResolvedValue(true);
  const isKnown: boolean[] = [];
  for (const [nuContrato, cdPessoaC] of [
    ['10', '7'],
    ['20', '7'],
    ['20', '8'],
  ]) {
    changeSession({ selectedBeneficiary: { nuContrato, cdPessoaC } as Beneficiary });
    const { unmount } = open({ url: 'https://portal.example/a', title: 'Portal' });
    isKnown.push(!(await screen.findByLabelText('Portal')).props.incognito);
    unmount();
  }
  expect(isKnown).toEqual([true, true, false]);
});
