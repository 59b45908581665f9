import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { transport } from '@/core/http';
import { changeSession } from '@/core/session/store';
import { InApp } from '@/design-system/__fixtures__/InApp';
import { goTo } from '@/navigation/moves';
import { navigationRef } from '@/navigation/place';

import { SolicitationAuthorizationNavigator } from '.';
import { beginRequest } from '../request/store';

const respond = jest.spyOn(transport, 'request');

const answers: [string, object][] = [
  ['/beneficiary/contacts', { contato: { telefones: [{ telefone: '85987654321' }, { telefone: '85911112222' }] } }],
  [
    '/authorization-flow/request/77',
    { nuControle: 77, nuProtocolo: '3177', listaArquivos: [{ nmArquivo: 'a.pdf', nuArquivo: 1 }] },
  ],
  ['/authorization-flow/request', { nuControle: 77 }],
];

async function press(name: string, role = 'button') {
  const found = await screen.findAllByRole(role, { name });
  await act(async () => void fireEvent.press(found.at(-1)!));
}

beforeEach(async () => {
  respond.mockImplementation(async ({ url = '' }) => {
    const [, data] = answers.find(([path]) => url.endsWith(path)) ?? [];
    return data ? { status: 200, data } : { status: 204 };
  });
  const selectedBeneficiary = { cdUsuarioC: 'ana', nmUsuarioC: 'ANA LIMA', nmPlano: 'PLANO' };
  changeSession({ token: 'login', selectedBeneficiary, selectedPlan: { nmPlano: 'PLANO' } } as never);
  const place = (name: string, value: string) => ({ name, value, neighborhood: '', type: 'CIDADE' });
  beginRequest({ phone: '85987654321', email: 'ana@example.com' }, {
    city: place('FORTALEZA', 'FORTALEZA'),
    state: place('CEARÁ', 'CE'),
  } as never);
  render(
    <NavigationContainer ref={navigationRef}>
      <SolicitationAuthorizationNavigator route={{}} />
    </NavigationContainer>,
    { wrapper: InApp },
  );
  await act(async () => {});
});

test('the phone chosen for a request is the one that it is opened with', async () => {
  await act(async () => navigationRef.navigate('ConfirmData'));
  expect(await screen.findByText('(85) 98765-4321')).toBeTruthy();
  await act(async () => navigationRef.navigate('ChangePhone'));
  await press('(85) 91111-2222', 'radio');
  await press('Confirmar celular');
  await press('Confirmar');
  expect(await screen.findByText('(85) 91111-2222')).toBeTruthy();
  await press('Confirmar seleção');
  const draft = respond.mock.calls.find(([{ method }]) => method === 'post');
  expect(draft?.[0].data).toEqual({
    nuFone: '85911112222',
    dsEmail: 'ana@example.com',
    cdUf: 'CE',
    nmCidade: 'Fortaleza',
  });

  await act(async () => navigationRef.navigate('SolicitationConfirmation'));
  expect(await screen.findByText('3177')).toBeTruthy();
  expect(screen.getByText('a.pdf')).toBeTruthy();
});

test('a photo is handed back with its name and size', async () => {
  const onConfirmPhotoTaken = jest.fn();
  const attachedPhoto = { name: 'pedido.jpg', type: 'image/jpeg', size: 1536, uri: 'file:///pedido.jpg' };
  await act(async () => goTo('AddPhoto', undefined, undefined, { attachedPhoto, onConfirmPhotoTaken }));
  await press('Salvar');
  expect(onConfirmPhotoTaken).toHaveBeenCalledWith({ name: 'pedido.jpg', formattedSize: '2kb', fileSize: 1536 });
});
