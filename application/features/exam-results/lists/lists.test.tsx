import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { transport } from '@/core/http';
import { queryClient } from '@/core/query';
import { changeSession } from '@/core/session/store';
import { InApp } from '@/design-system/__fixtures__/InApp';

import { kindOf } from '../reports/examKind';
import { releaseText } from '../reports/releaseText';
import { AwaitingResultsScreen } from './AwaitingResultsScreen';
import { examRequest } from './examRequest';
import { arrange, statusOptions } from './olderResults';
import { OlderResultsScreen } from './OlderResultsScreen';

const request = (nuPedido: number, dsStatus: string) => examRequest.read({ nuPedido, dsStatus }, 'request');

test('the older list shows first what still waits, and offers only what there is to choose', () => {
  const requests = [
    request(1, 'LIBERADO'),
    request(2, 'EM TRIAGEM'),
    request(3, 'AGUARDANDO'),
    request(4, 'LIBERADO'),
    request(5, 'PARCIALMENTE LIBERADO'),
  ];
  expect(arrange(requests, 'all').map(({ nuPedido }) => nuPedido)).toEqual([3, 5, 1, 4, 2]);
  expect(arrange(requests, 'LIBERADO').map(({ nuPedido }) => nuPedido)).toEqual([1, 4]);
  expect(statusOptions(requests, 'all')?.map(({ label }) => label)).toEqual([
    'Todos',
    'Liberado',
    'Liberado parcialmente',
    'Aguardando liberação',
  ]);
  expect(statusOptions(requests.slice(0, 1), 'all')).toBeUndefined();
  // What is applied can always be taken back.
  expect(statusOptions(requests.slice(0, 1), 'AGUARDANDO')).toHaveLength(2);
});

test.each([
  ['05/03/2024 14:07:30', '05/03/24 às 14:07'],
  ['05/03/2024', '05/03/24 às 00:00'],
  ['em breve', 'em breve'],
  [undefined, ''],
])('a release on %s reads "%s"', (given, shown) => expect(releaseText(given)).toBe(shown));

test.each([
  ['LABORATÓRIAL', 'laboratory'],
  ['LABORATORIAL', 'laboratory'],
  ['IMAGEM', 'image'],
  ['VARIADOS', 'both'],
  ['LABORATÓRIAL E IMAGEM', 'both'],
  ['CIRURGIA', undefined],
])('%s is an exam of kind %s', (name, kind) => expect(kindOf(name)).toBe(kind));

const respond = jest.spyOn(transport, 'request');
const open = async (Screen: ComponentType) => {
  changeSession({ token: 'login', selectedBeneficiary: { cdUsuarioC: 'ana' } } as never);
  render(<Screen />, { wrapper: InApp });
  await act(async () => {});
};

beforeEach(() => {
  queryClient.clear();
  respond.mockReset();
});

test.each([
  ['no answer', { status: 0 }],
  ['an error', { status: 500, data: { detail: 'erro' } }],
  ['a good answer that is no list', { status: 200, data: { detail: 'erro' } }],
])('%s is no empty list, and can be tried again', async (_, answer) => {
  respond.mockResolvedValue(answer);
  await open(OlderResultsScreen);
  expect(await screen.findByText('Não foi possível carregar os resultados')).toBeTruthy();
  respond.mockResolvedValue({ status: 204 });
  fireEvent.press(screen.getByRole('button', { name: 'Carregar novamente' }));
  expect(await screen.findByText('Nenhum resultado encontrado')).toBeTruthy();
});

test('a page size of 0 ends the list', async () => {
  const result = [{ nuPedido: 7, dsTipoExame: 'IMAGEM' }];
  respond.mockResolvedValue({ status: 200, data: { result, total: 45, totalPerPage: 0 } });
  await open(AwaitingResultsScreen);
  await waitFor(() => expect(screen.getByText('Exame de imagem')).toBeTruthy());
  fireEvent(screen.getByText('Exame de imagem'), 'endReached');
  await act(async () => {});
  expect(respond).toHaveBeenCalledTimes(1);
});
