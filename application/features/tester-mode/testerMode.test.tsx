import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { InternalAxiosRequestConfig } from 'axios';
import { spawnSync } from 'node:child_process';

import { CorvaneApiSignedOffFactory, fetchFile, transport } from '@/core/http';
import { PersistentReactQueryProvider, queryClient } from '@/core/query';
import { settings } from '@/core/settings';
import { ToastProvider } from '@/design-system';

import { curlOf } from './curl';
import { QAMode } from './index';
import { masked } from './masked';
import { recordRequests } from './recordRequests';
import type { QALogEntry } from './types';

const signedToken = 'eyJhbGciOiJIUzI1NiJ9.eyJkYXRhIjp7fX0.c2ln';
let sent: InternalAxiosRequestConfig[] = [];
let answer: (config: InternalAxiosRequestConfig) => unknown = () => ({});
transport.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
  sent.push(config);
  const data = await answer(config);
  return { data, status: 200, statusText: '', headers: { 'set-cookie': ['sid=hidden'] }, config };
};
const ask = (body?: unknown, more: object = {}) =>
  CorvaneApiSignedOffFactory().request({ method: 'post', url: '/v1/entry-flow/auth/signin', body, ...more });

beforeEach(() => {
  sent = [];
  answer = () => ({});
  queryClient.clear();
});
afterAll(() => queryClient.clear());

test('no secret reaches the log, and what is sent and answered stays whole', async () => {
  const entries: QALogEntry[] = [];
  const stop = recordRequests((entry) => entries.push(entry));
  const form = new FormData();
  form.append('senha', 'hidden-form');
  form.append('nome', 'Ana');
  answer = () => ({ login_token: signedToken, nested: [{ refresh_token: 'hidden' }], detail: `Bearer ${signedToken}` });
  const body = { usuario: 'ana', senha: 'hidden', cdAcesso: 'hidden', dados: { cdSenha: 'hidden', exigeSenha: true } };
  const result = await ask(body, {
    headers: { authorization: 'Bearer hidden' },
    params: { cdToken: 'hidden', userCode: 'hidden', birthDate: 'hidden', cpf: 1 },
  });
  await ask('grant_type=x&client_secret=hidden', { url: '/v1/a?access_token=hidden&page=2' });
  await ask(form);
  answer = () => Promise.reject(Object.assign(new Error('Network Error'), { isAxiosError: true, config: sent.at(-1) }));
  await ask('{"token":"hidden"', { once: true });
  stop();
  await ask();

  expect(result.body).toMatchObject({ login_token: signedToken });
  expect(sent[0]?.data).toBe(JSON.stringify(body));
  expect(entries).toHaveLength(4);
  expect(JSON.stringify(entries)).not.toMatch(/hidden|eyJ/);
  expect(entries[0]).toMatchObject({
    type: 'response',
    status: 200,
    request: { usuario: 'ana', senha: '********', dados: { exigeSenha: true } },
    params: { cpf: 1 },
  });
  expect(entries[1]?.url).toBe('/v1/a?access_token=********&page=2');
  expect(entries[2]?.request).toEqual({ senha: '********', nome: 'Ana' });
  expect(entries[3]).toMatchObject({ type: 'error', status: 0, data: 'Network Error' });
});

test('nobody opens a document by what the log says of its link', async () => {
  const entries: QALogEntry[] = [];
  const stop = recordRequests((entry) => entries.push(entry));
  answer = () => ({ url: 'https://laudos.example/hidden?b=1', content: [{ downloadLink: 'https://hidden' }] });
  await ask();
  await fetchFile('https://laudos.example/hidden?b=1');
  stop();
  expect(JSON.stringify(entries)).not.toContain('hidden');
  expect(entries[1]?.url).toBe('https://laudos.example/********');
});

test('what has no form as JSON is left out', () => {
  const circle: Record<string, unknown> = {};
  circle.self = circle;
  expect(masked(circle)).toBeUndefined();
});

const entry: QALogEntry = {
  id: 1,
  type: 'response',
  baseURL: 'https://api.example/',
  url: '/v1/a',
  method: 'POST',
  requestHeaders: { Accept: 'a/b', 'Content-Type': 'application/json', 'X-Empty': null },
  request: { nome: 'Ana' },
};
test('the command has the usual form', () => {
  expect(curlOf(entry)).toBe(`curl -X POST -H "accept:a/b" https://api.example/v1/a -d '{"nome":"Ana"}'`);
  expect(curlOf({ ...entry, method: 'GET', requestHeaders: {}, request: undefined, baseURL: '' })).toBe('curl /v1/a');
});

test.each(["d'avila; touch x", '$(id)`id`"\\!', '@/etc/passwd', "'", 'a\nb & c | d > e'])(
  'a shell runs the command as one command, whatever was sent: %s',
  (text) => {
    const command = curlOf({ ...entry, url: `/v1/a?b=${text}`, request: text, requestHeaders: { 'X-Text': text } });
    const { stdout, stderr } = spawnSync('bash', ['-c', `curl() { printf '%s\\0' "$@"; }\n${command}`], {
      encoding: 'utf8',
    });
    const data = text.startsWith('@') ? '--data-raw' : '-d';
    expect(stdout.split('\0').slice(0, -1)).toEqual([
      '-X',
      'POST',
      '-H',
      `x-text:${text}`,
      `https://api.example/v1/a?b=${text}`,
      data,
      text,
    ]);
    expect(stderr).toBe('');
  },
);

describe('on the screen', () => {
  const open = (isOn: boolean) => {
    settings.PASS_QA_MODE = 'tester';
    answer = ({ url }) => (url?.includes('togglz') ? { enabled: isOn } : {});
    render(
      <ToastProvider>
        <PersistentReactQueryProvider>
          <QAMode />
        </PersistentReactQueryProvider>
      </ToastProvider>,
    );
  };
  const tap = (times: number) => {
    const release = { nativeEvent: { locationX: 20 } };
    for (let i = 0; i < times; i += 1) fireEvent(screen.getByTestId('tester-square'), 'responderRelease', release);
  };

  test('there is nothing while the toggle is off', async () => {
    open(false);
    await waitFor(() => expect(sent).toHaveLength(1));
    expect(screen.queryByTestId('tester-square')).toBeNull();
  });

  test('five quick taps and the password open the last thirty requests', async () => {
    open(true);
    await screen.findByTestId('tester-square');
    const now = jest.spyOn(Date, 'now');
    now.mockReturnValue(1000);
    tap(4);
    now.mockReturnValue(2001);
    tap(1);
    expect(screen.queryByPlaceholderText('Digite a senha')).toBeNull();
    tap(4);
    now.mockRestore();

    fireEvent.press(screen.getByRole('button', { name: 'Entrar' }));
    screen.getByText('Digite a senha.');
    fireEvent.changeText(screen.getByPlaceholderText('Digite a senha'), 'wrong');
    fireEvent.press(screen.getByRole('button', { name: 'Entrar' }));
    screen.getByText('Senha incorreta.');
    await act(async () => {
      for (let i = 1; i <= 31; i += 1) await ask(undefined, { url: `/v1/${i}` });
    });
    fireEvent.changeText(screen.getByPlaceholderText('Digite a senha'), 'tester');
    fireEvent.press(screen.getByRole('button', { name: 'Entrar' }));

    fireEvent.press(screen.getByRole('button', { name: /Requisições/ }));
    await screen.findByText('/v1/31');
    expect(screen.getByText(/30 de 30/)).toBeTruthy();
    fireEvent.press(screen.getByRole('button', { name: 'Limpar' }));
    screen.getByText(/Nenhuma requisição/);
  });
});
