import { act, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';

import { saveDocument } from '@/core/platform/documents';
import { askPermission, readPermission } from '@/core/platform/permissions';
import { DynamicThemeProvider, OverlayProvider, ToastProvider } from '@/design-system';

import { useDownloadFile } from './useDownloadFile';

jest.mock('@/core/platform/documents', () => ({ saveDocument: jest.fn(), fetchDocument: jest.fn() }));
jest.mock('@/core/platform/permissions', () => ({ readPermission: jest.fn(), askPermission: jest.fn() }));

const around = ({ children }: { children: ReactNode }) => (
  <DynamicThemeProvider>
    <OverlayProvider>
      <ToastProvider>{children}</ToastProvider>
    </OverlayProvider>
  </DynamicThemeProvider>
);
const start = () =>
  renderHook(() => useDownloadFile('', { authorization: '', subscriptionKey: '' }), { wrapper: around });

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(readPermission).mockResolvedValue('denied');
  jest.mocked(askPermission).mockResolvedValue('granted');
  jest.mocked(saveDocument).mockReset().mockResolvedValue();
});
afterEach(() => jest.useRealTimers());

test('a quick failure is told once the first notice has gone, and thrown on', async () => {
  jest.mocked(saveDocument).mockRejectedValue(new Error('404'));
  const { result } = start();
  await act(() => expect(result.current.download('Receita-1', 'https://arquivos.example/1')).rejects.toThrow('404'));
  expect(result.current.error.download).toBe(true);
  expect(screen.getByText('Salvando documento...')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(3400));
  expect(screen.getByText('Erro ao baixar')).toBeTruthy();
});

test.each([
  ['blocked', 0],
  ['denied', 1],
] as const)('on an old Android phone, storage %s: the file is saved %i times', async (answer, times) => {
  jest.mocked(askPermission).mockResolvedValue(answer);
  const { result } = start();
  await act(() => result.current.download('Receita-1', 'https://arquivos.example/1'));
  expect(saveDocument).toHaveBeenCalledTimes(times);
});
