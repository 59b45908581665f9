import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { writeDocument } from '@/core/platform/documents';
import { saveFile, shareFile } from '@/core/platform/share';
import { DynamicThemeProvider, OverlayProvider, ToastProvider, UnexpectedErrorModalProvider } from '@/design-system';
import { carry, goBack } from '@/navigation/moves';

import { PreviewPdfFile } from './PreviewPdfFile';

jest.mock('@/core/platform/documents', () => ({ writeDocument: jest.fn() }));
jest.mock('@/core/platform/share', () => ({ saveFile: jest.fn(), shareFile: jest.fn() }));
jest.mock('@/navigation/moves', () => ({ ...jest.requireActual('@/navigation/moves'), goBack: jest.fn() }));

const open = (params: object) =>
  render(
    <DynamicThemeProvider>
      <OverlayProvider>
        <ToastProvider>
          <UnexpectedErrorModalProvider>
            <PreviewPdfFile route={{ params }} />
          </UnexpectedErrorModalProvider>
        </ToastProvider>
      </OverlayProvider>
    </DynamicThemeProvider>,
  );
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(writeDocument).mockImplementation(async (_, title) => `file:///${title}.pdf`);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['saved', 'Documento salvo com sucesso'],
  ['denied', /não possui permissão/],
] as const)(
  'a saved document has a name of its own and the member hears what became of it: %s',
  async (outcome, text) => {
    jest.mocked(saveFile).mockResolvedValue(outcome);
    open({ filename: 'carta', carried: carry({ base64: 'data:application/pdf;base64,JVBERg==' }) });
    await press('Baixar');
    expect(writeDocument).toHaveBeenLastCalledWith('JVBERg==', 'carta');
    expect(saveFile).toHaveBeenLastCalledWith(
      { uri: 'file:///carta.pdf', name: expect.stringMatching(/^carta_\d{13}\.pdf$/), type: 'application/pdf' },
      'carta',
    );
    expect(screen.getByText(text)).toBeTruthy();
  },
);

test('a document that cannot be shared can be shared again', async () => {
  jest.mocked(shareFile).mockRejectedValueOnce(new Error('No room')).mockResolvedValue({ isShared: true });
  open({ filename: 'carta', carried: carry({ base64: 'JVBERg==' }) });
  await press('Compartilhar');
  expect(screen.getByText('Erro ao compartilhar')).toBeTruthy();
  await press('Tentar novamente');
  await press('Compartilhar');
  expect(shareFile).toHaveBeenLastCalledWith(
    { uri: 'file:///carta.pdf', name: 'carta.pdf', type: 'application/pdf' },
    'Compartilhar carta',
  );
});

test('without its document the screen goes back', () => {
  open({ filename: 'carta' });
  expect(goBack).toHaveBeenCalled();
});
