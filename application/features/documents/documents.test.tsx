import { act, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Platform, Share } from 'react-native';

import { getRealm } from '@/core/database';
import { transport } from '@/core/http';
import { writeCopy } from '@/core/platform/copies';
import * as share from '@/core/platform/share';
import { saveBeneficiaryTokens, saveLoginToken } from '@/core/storage';
import { DynamicThemeProvider, OverlayProvider, ToastProvider } from '@/design-system';
import { navigationRef } from '@/navigation/place';

import { fileNameOf } from './kinds';
import { useDocuments, type MemberDocument } from './useDocuments';

jest.mock('@/core/platform/copies', () => ({
  writeCopy: jest.fn(async (_, name) => `file:///${name}`),
  copyAs: jest.fn(async (uri) => uri),
}));

const bytes = (text: string) => new TextEncoder().encode(text).buffer;
const respond = jest.spyOn(transport, 'request');
const sheet = jest.spyOn(Share, 'share');
const tokenOf = (number: number) => `h.${btoa(JSON.stringify({ data: { cdPessoa: 1, cdUsuario: 'ana' }, number }))}.s`;
const events = () => globalThis.__recorded?.filter(({ service }) => service === 'analytics').map(({ name }) => name);

const around = ({ children }: { children: ReactNode }) => (
  <DynamicThemeProvider>
    <OverlayProvider>
      <ToastProvider>{children}</ToastProvider>
    </OverlayProvider>
  </DynamicThemeProvider>
);
const save = (document: MemberDocument) => {
  const { result } = renderHook(useDocuments, { wrapper: around });
  return act(() => result.current.save(document));
};

beforeEach(async () => {
  jest.clearAllMocks();
  globalThis.__recorded = [];
  jest.replaceProperty(Platform, 'OS', 'ios');
  sheet.mockResolvedValue({ action: 'sharedAction', activityType: 'com.apple.DocumentManagerUICore.SaveToFiles' });
  await (
    await getRealm()
  ).write((writer) => {
    saveLoginToken(writer, 'login');
    saveBeneficiaryTokens(writer, { access_token: tokenOf(0), refresh_token: 'refresh' });
  });
});

test.each([
  ['a page with a good status', { status: 200, data: bytes('<html>Sessão encerrada</html>') }],
  ['nothing', { status: 204, data: bytes('') }],
  ['a document with another status', { status: 206, data: bytes('%PDF-1.4') }],
])('%s is no document: no file, no event, one clear text', async (_, answer) => {
  respond.mockResolvedValue(answer);
  expect(await save({ source: { link: 'https://arquivos.example/1' } })).toBe('failed');
  expect(writeCopy).not.toHaveBeenCalled();
  expect(events()).toEqual([]);
  expect(screen.getByText('Erro ao baixar')).toBeTruthy();
  expect(screen.queryByText('Salvando documento...')).toBeNull();
});

test('a plain link gets no header, and no other kind of address is opened', async () => {
  respond.mockResolvedValue({ status: 200, data: bytes('\uFEFF\r\n%PDF-1.4') });
  expect(await save({ kind: 'bill', source: { link: 'https://arquivos.example/1?a=b' } })).toBe('done');
  expect(respond).toHaveBeenCalledTimes(1);
  expect(respond.mock.lastCall?.[0].headers).toBeUndefined();
  expect(events()).toEqual(['financial_invoice_download']);
  expect(screen.getByText('Documento salvo com sucesso')).toBeTruthy();
  expect(await save({ source: { link: 'file:///data/tokens' } })).toBe('failed');
  expect(respond).toHaveBeenCalledTimes(1);
});

test('an expired access is renewed on the way to a document', async () => {
  respond.mockImplementation(async ({ url, headers }) => {
    if (url?.includes('refresh-token')) {
      return { status: 200, data: { login_token: 'l', access_token: tokenOf(1), refresh_token: 'next' } };
    }
    if (url?.includes('feature-flag')) return { status: 200, data: { enabled: false } };
    if (headers?.Authorization !== `Bearer ${tokenOf(1)}`) {
      throw Object.assign(new Error(), { isAxiosError: true, response: { status: 401, data: {} } });
    }
    return { status: 200, data: bytes('%PDF-1.4') };
  });
  expect(await save({ source: { path: '/v1/letter' }, name: 'carta' })).toBe('done');
  expect(sheet).toHaveBeenCalledWith(expect.objectContaining({ url: 'file:///carta.pdf' }));
});

test('a share sheet closed without a choice is no success and no failure', async () => {
  sheet.mockResolvedValue({ action: 'dismissedAction' });
  expect(await save({ kind: 'bill', source: { base64: btoa('%PDF-1.4') } })).toBe('cancelled');
  expect(events()).toEqual([]);
  expect(screen.queryByText(/sucesso|Não foi possível/)).toBeNull();
});

test.each([
  ['whoever waits for a bill', 'Bill', 1],
  ['nobody who has gone on', 'Home', 0],
])('Android shows a saved bill to %s', async (_, place, times) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(share, 'saveFile').mockResolvedValue('saved');
  const open = jest.spyOn(share, 'openFile').mockResolvedValue();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const current = jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: 'Bill', name: 'Bill' });
  respond.mockImplementation(async () => {
    current.mockReturnValue({ key: place, name: place });
    return { status: 200, data: bytes('%PDF-1.4') };
  });
  expect(await save({ kind: 'linkedBill', source: { link: 'https://arquivos.example/1' } })).toBe('done');
  expect(open).toHaveBeenCalledTimes(times);
});

test.each([
  ['../../Library/extrato 03/2026.PDF', '2026.pdf'],
  ['C:\\extratos\\março?.pdf', 'março.pdf'],
  ['..', 'documento.pdf'],
])('a name from outside, %s, becomes %s', (name, fileName) => {
  expect(fileNameOf('document', name)).toBe(fileName);
});
