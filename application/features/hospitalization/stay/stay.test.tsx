import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';

import { transport } from '@/core/http';
import { queryClient } from '@/core/query';
import { changeSession } from '@/core/session/store';
import { InApp } from '@/design-system/__fixtures__/InApp';

import '../texts';
import { ResultsReleased } from '../lists/ResultsReleased';
import { useMyHospitalizationLoggingAccess } from './accessLog';

const stay = { status: 200, data: { memberCode: '1', content: [{ serviceCode: 77 }] } };
let hospitalized: object;
const respond = jest.spyOn(transport, 'request');
const asked = (path: string) => respond.mock.calls.map(([request]) => request).filter(({ url }) => url?.endsWith(path));

beforeEach(() => {
  respond.mockReset();
  queryClient.clear();
  changeSession({ token: 'login', selectedBeneficiary: { cdUsuarioC: 'ana' } } as never);
  respond.mockImplementation(
    async ({ url }) => (url?.endsWith('/hospitalized') ? hospitalized : { status: 204 }) as never,
  );
});
afterEach(() => queryClient.clear());

test('what the member opens before the stay is known is told in order, once it is', async () => {
  let arrive = (_: object) => {};
  hospitalized = new Promise<object>((resolve) => {
    arrive = resolve;
  });
  const { result } = renderHook(useMyHospitalizationLoggingAccess, { wrapper: InApp });
  act(() => {
    result.current('4');
    result.current('1');
  });
  expect(asked('/beneficiary')).toEqual([]);
  await act(async () => arrive(stay));
  await act(async () => result.current('7'));
  const told = ['4', '1', '7'].map((actionType) => ({ accessReference: '77', actionType }));
  await waitFor(() => expect(asked('/beneficiary').map(({ data }) => data)).toEqual(told));
});

test('results that need the stay ask for it again first; without a stay there are none', async () => {
  hospitalized = { status: 500 };
  render(<ResultsReleased />, { wrapper: InApp });
  const retry = await screen.findByRole('button', { name: 'Tentar novamente' });
  expect(asked('/results')).toEqual([]);
  hospitalized = stay;
  await act(async () => fireEvent.press(retry));
  expect(await screen.findByText('Ainda não há exames nesta lista')).toBeTruthy();
  expect(asked('/results')[0]?.params).toMatchObject({ cdAtendimento: 77 });
});
