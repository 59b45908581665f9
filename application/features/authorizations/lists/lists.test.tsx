import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Linking } from 'react-native';

import '../texts';
import { transport } from '@/core/http';
import { queryClient } from '@/core/query';
import { changeSession } from '@/core/session/store';
import { InApp } from '@/design-system/__fixtures__/InApp';

import { AuthorizationsHistory } from './AuthorizationsHistory';
import { AuthorizationsHistoryOdonto } from './AuthorizationsHistoryOdonto';
import { AuthorizationsInProgress } from './AuthorizationsInProgress';
import { formatTrailTitle, instantOf } from './Trails';

const respond = jest.spyOn(transport, 'request');
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const open = async (Screen: ComponentType) => {
  changeSession({ token: 'login', selectedBeneficiary: { cdUsuarioC: 'ana' } } as never);
  render(<Screen />, { wrapper: InApp });
  await act(async () => {});
};

beforeEach(() => {
  queryClient.clear();
  respond.mockReset();
  openURL.mockClear();
});

test('a page without anything to show is followed by the next one; what does not show is counted', async () => {
  const pages = [
    [{ nuControle: 5006, dsSituacao: null }],
    [{ nuControle: 5007, nuProtocolo: '77', dsSituacao: 'PENDENTE' }],
  ];
  respond.mockImplementation(async ({ url, params }) =>
    url?.endsWith('/requests')
      ? { status: 200, data: { items: pages[(params as { page: number }).page - 1], total: 2, pages: 2 } }
      : { status: 204 },
  );
  await open(AuthorizationsInProgress);
  expect(await screen.findByText(/5007/)).toBeTruthy();
  expect(screen.queryByText(/5006/)).toBeNull();
  expect(screen.getByText(/^2 resultados/)).toBeTruthy();
});

test('a list that failed is no empty one, and can be tried again', async () => {
  respond.mockResolvedValue({ status: 500 });
  await open(AuthorizationsHistoryOdonto);
  const retry = await screen.findByRole('button', { name: 'Tentar novamente' });
  const content = [{ cdAutorizacao: 3001, nmProcedimento: 'COROA', dsStatusItemAutor: 'EM DIGITACAO' }];
  respond.mockResolvedValue({ status: 200, data: { content } });
  fireEvent.press(retry);
  expect(await screen.findByText('Coroa')).toBeTruthy();
  expect(screen.getByText('Recebido')).toBeTruthy();
});

test.each([
  ['https://guias.example.com/1', 1],
  ['Guia indisponível', 0],
])('a guide behind "%s" is opened %i times, by the code without its first N', async (mensagem, times) => {
  const items = [{ nuProtocolo: '1', dsSituacao: 'LIBERADO', cdAutorizacaoSenha: 'N88N123', cdPrestador: 501 }];
  respond.mockImplementation(async ({ url }) => {
    if (url?.endsWith('/print')) return { status: 200, data: { mensagem } };
    return url?.endsWith('/authorizations')
      ? { status: 200, data: { items, total: 1, pages: 1 } }
      : { status: 200, data: { enabled: true } };
  });
  await open(AuthorizationsHistory);
  fireEvent.press(await screen.findByRole('button', { name: 'Imprimir guia' }));
  await act(async () => {});
  const asked = respond.mock.calls.find(([{ url }]) => url?.endsWith('/print'));
  expect(asked?.[0].params).toEqual({ cdPrestador: 501, cdSenha: '88N123' });
  expect(openURL).toHaveBeenCalledTimes(times);
});

test.each([
  ['EM AUDITORIA MEDICA', 'Em Auditoria Médica'],
  ['AUDITORIA MEDICA CONCLUIDA', 'Auditoria Médica concluida'],
  ['ENVIADO PARA JUNTA MEDICA', 'Enviado para Junta Médica'],
])('the step %s reads "%s"', (step, title) => expect(formatTrailTitle(step)).toBe(title));

test('a dental step is dated by the clock of the back end; one bad date hides no trail', () => {
  expect(instantOf('31/12/2024 23:30:00')).toBe('2024-12-31T23:30:00-03:00');
  expect(instantOf('31/12/2024')).toBeUndefined();
});
