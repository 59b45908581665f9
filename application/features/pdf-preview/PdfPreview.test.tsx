import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { transport } from '@/core/http';
import { writeCopy } from '@/core/platform/copies';
import { PdfFrame } from '@/core/platform/pdfFrame';
import { saveFile, shareFile } from '@/core/platform/share';
import { DynamicThemeProvider, OverlayProvider, ToastProvider, UnexpectedErrorModalProvider } from '@/design-system';
import { carry } from '@/navigation/carried';
import { goBack } from '@/navigation/moves';

import { PreviewPdfFile } from './index';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (effect: () => void) => require('react').useEffect(effect, [effect]),
}));
jest.mock('@/core/platform/copies', () => ({ writeCopy: jest.fn(async (_, name) => `file:///${name}`) }));
jest.mock('@/core/platform/share', () => ({ saveFile: jest.fn(async () => 'saved'), shareFile: jest.fn() }));
jest.mock('@/core/platform/pdfFrame', () => ({ PdfFrame: jest.fn(() => null) }));
jest.mock('@/navigation/moves', () => ({ ...jest.requireActual('@/navigation/moves'), goBack: jest.fn() }));

const respond = jest.spyOn(transport, 'request');
const bytes = (text: string) => new TextEncoder().encode(text).buffer;
const open = async (preview?: object) => {
  render(
    <DynamicThemeProvider>
      <OverlayProvider>
        <ToastProvider>
          <UnexpectedErrorModalProvider>
            <PreviewPdfFile route={{ params: preview && { carried: carry(preview) } }} />
          </UnexpectedErrorModalProvider>
        </ToastProvider>
      </OverlayProvider>
    </DynamicThemeProvider>,
  );
  await act(async () => {});
};
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
const frame = () => jest.mocked(PdfFrame).mock.lastCall?.[0] as ComponentProps<typeof PdfFrame>;

test('what does not come can be asked for again; what is shown is what is saved', async () => {
  respond.mockResolvedValueOnce({ status: 200, data: bytes('<html>') });
  await open({ document: { source: { link: 'https://a.example' }, name: 'carta' }, failure: { title: 'Sem carta' } });
  expect(await screen.findByText('Sem carta')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Baixar' })).toBeNull();
  respond.mockResolvedValueOnce({ status: 200, data: bytes('%PDF-1') });
  await press('Tentar novamente');
  expect(frame().base64).toBe(btoa('%PDF-1'));
  await press('Baixar');
  expect(respond).toHaveBeenCalledTimes(2);
  expect(writeCopy).toHaveBeenLastCalledWith(new Uint8Array(bytes('%PDF-1')), 'carta.pdf');
  expect(saveFile).toHaveBeenCalledTimes(1);
  // One with a password opens in other apps.
  act(() => frame().onFailed());
  expect(screen.getByText('Não conseguimos mostrar o documento')).toBeTruthy();
  await press('Compartilhar');
  expect(shareFile).toHaveBeenCalledTimes(1);
});

test('a document that cannot be shared can be shared again', async () => {
  jest.mocked(shareFile).mockRejectedValueOnce(new Error('No room')).mockResolvedValue({ isShared: true });
  const onFailed = jest.fn();
  const source = { base64: `data:application/pdf;base64,${btoa('%PDF')}` };
  await open({ document: { source, name: 'carta' }, onFailed });
  await press('Compartilhar');
  expect(screen.getByText('Erro ao compartilhar')).toBeTruthy();
  expect(onFailed).toHaveBeenCalledTimes(1);
  await press('Compartilhar');
  expect(shareFile).toHaveBeenCalledTimes(3);
});

test('without its document the screen goes back', async () => {
  await open();
  expect(goBack).toHaveBeenCalled();
});
