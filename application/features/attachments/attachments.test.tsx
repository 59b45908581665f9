import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import type { HttpResponse } from '@/core/http';
import { pickDocument, pickPhoto, takePhoto, type PickedFile } from '@/core/platform/pickers';
import { CameraBlocked } from '@/core/platform/pickers.types';
import { Button, OverlayProvider } from '@/design-system';
import { openOverlays } from '@/navigation/openOverlays';

import { AddAttachment } from './components/AddAttachment';
import { AttachmentList } from './components/AttachmentList';
import { formatBytes, outcomeOf, plainName, type Attachment, type UploadOutcome } from './rules/files';
import { uploads } from './rules/uploads';
import { useAttachments } from './useAttachments';

jest.mock('@/core/platform/pickers', () => ({
  pickDocument: jest.fn(),
  pickPhoto: jest.fn(),
  takePhoto: jest.fn(),
  renamed: (file: object, name: string) => ({ ...file, name }),
}));
jest.mock('@/core/feedback', () => ({ ...jest.requireActual('@/core/feedback'), showUnexpectedError: jest.fn() }));

const LIMIT = 10 * 1024 * 1024;
const pdf = (name: string, size?: number): PickedFile => ({ name, size, type: 'application/pdf', uri: 'file:///a' });

const send = jest.fn<Promise<UploadOutcome>, [PickedFile]>();
const remove = jest.fn<Promise<HttpResponse>, [Attachment]>();
const onWay = jest.fn();
let listed: Attachment[] = [];
beforeEach(() => {
  let code = 0;
  send.mockReset().mockImplementation(async () => ({ code: ++code }));
});

function Step({ name }: { name: keyof typeof uploads }) {
  const [files, onChange] = useState<Attachment[]>([]);
  useEffect(() => {
    listed = files;
  }, [files]);
  const attachments = useAttachments({ rules: uploads[name], files, onChange, send, remove });
  return (
    <>
      <Button onPress={() => void attachments.areAllThere().then(onWay)}>Continuar</Button>
      <AttachmentList attachments={attachments} />
      <AddAttachment attachments={attachments} isIntroduced />
    </>
  );
}
const open = (name: keyof typeof uploads) => render(<Step name={name} />, { wrapper: OverlayProvider });
const box = /Adicionar (arquivo|anexo)/;

async function choose(
  source: 'Documentos' | 'Tirar uma foto' | 'Enviar foto',
  file?: PickedFile | Promise<PickedFile>,
) {
  const picker = { Documentos: pickDocument, 'Tirar uma foto': takePhoto, 'Enviar foto': pickPhoto }[source];
  jest.mocked(picker as typeof pickPhoto).mockReturnValueOnce(Promise.resolve(file));
  // the drawer of the last choice may still be on its way out
  await waitFor(() => expect(openOverlays.any()).toBe(openOverlays.entered().length > 0));
  if (!screen.queryByText(source)) fireEvent.press(await screen.findByRole('button', { name: box }));
  const row = await screen.findByText(source);
  await act(async () => fireEvent.press(row));
}

test('what is too large or of a wrong kind stays unsent and says why; a changed mind says nothing', async () => {
  open('reimbursement');
  await choose('Documentos');
  await choose('Documentos', { ...pdf('a.txt', LIMIT + 1), type: 'text/plain' });
  expect(await screen.findByText('Tipo de arquivo não suportado.')).toBeOnTheScreen();
  const blocked = Promise.reject(new CameraBlocked());
  blocked.catch(() => undefined);
  await choose('Tirar uma foto', blocked);
  expect(await screen.findByText(/permita o uso da câmera nas configurações/)).toBeOnTheScreen();
  await choose('Tirar uma foto', pdf('foto.pdf', LIMIT + 1));
  expect(await screen.findByText('Arquivo muito grande.')).toBeOnTheScreen();
  await choose('Documentos', pdf('a.pdf', 0));
  expect(await screen.findByText('O arquivo está vazio. Escolha outro.')).toBeOnTheScreen();
  expect(send).not.toHaveBeenCalled();

  await choose('Documentos', pdf('a.pdf', LIMIT));
  await waitFor(() => expect(listed).toHaveLength(1));
  expect(screen.queryByText('Arquivo muito grande.')).toBeNull();
});

test('a photo just taken may be larger where the step allows it', async () => {
  open('authorization');
  await choose('Enviar foto', pdf('a.pdf', LIMIT + 1));
  expect(await screen.findByText('Arquivo muito grande.')).toBeOnTheScreen();
  await choose('Tirar uma foto', pdf('a.pdf', LIMIT + 1));
  await waitFor(() => expect(listed).toHaveLength(1));
});

test.each([
  ['reimbursement', [{ code: 2, name: 'Recibo_Marco_1.pdf' }]],
  [
    'complementaryDocuments',
    [
      { code: 1, name: 'Recibo Março (1).pdf' },
      { code: 2, name: 'Recibo Marco 1.PDF' },
    ],
  ],
] as const)('the same name again: %s', async (name, expected) => {
  open(name);
  await choose('Documentos', pdf('Recibo Março (1).pdf'));
  await waitFor(() => expect(listed).toHaveLength(1));
  await choose('Documentos', pdf('Recibo Marco 1.PDF'));
  await waitFor(() => expect(listed.at(-1)?.code).toBe(2));
  expect(listed).toMatchObject(expected);
  expect(send.mock.calls.map(([file]) => file.name)).toEqual(['Recibo_Marco_1.pdf', 'Recibo_Marco_1.pdf']);
  expect(Boolean(screen.queryByText('Arquivo substituído'))).toBe(name === 'reimbursement');
});

test('an upload that failed or was lost stays named until the next one, is in no list, and holds nobody', async () => {
  open('reimbursement');
  send.mockResolvedValueOnce('failed').mockResolvedValueOnce('unknown').mockRejectedValueOnce(new Error('broken'));
  await choose('Documentos', pdf('a.pdf'));
  expect(await screen.findByText('Não conseguimos enviar o arquivo')).toBeOnTheScreen();
  await choose('Documentos', pdf('b.pdf'));
  expect(await screen.findByText('b.pdf')).toBeOnTheScreen();
  await choose('Documentos', pdf('c.pdf'));
  expect(await screen.findByText('c.pdf')).toBeOnTheScreen();
  expect(listed).toEqual([]);
  expect(screen.queryByRole('button', { name: 'Reenviar' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Continuar' }));
  await waitFor(() => expect(onWay).toHaveBeenLastCalledWith(true));
  await choose('Documentos', pdf('d.pdf'));
  await waitFor(() => expect(listed).toHaveLength(1));
  expect(screen.queryByText('c.pdf')).toBeNull();
});

test('whoever wants to go on waits for a file that the phone still fetches, until it comes or the phone gives up', async () => {
  open('reimbursement');
  let end = { arrive: (_: PickedFile) => {}, fail: (_: Error) => {} };
  const goOn = () => fireEvent.press(screen.getByRole('button', { name: 'Continuar' }));
  const wait = async () => {
    await choose('Enviar foto', new Promise((arrive, fail) => (end = { arrive, fail })));
    goOn();
    expect(await screen.findByText('Aguarde o envio do arquivo')).toBeOnTheScreen();
    expect(onWay).toHaveBeenLastCalledWith(false);
  };
  await wait();
  await act(async () => end.fail(new Error('no network')));
  expect(await screen.findByText('Não conseguimos abrir o arquivo. Tente novamente.')).toBeOnTheScreen();
  goOn();
  await waitFor(() => expect(onWay).toHaveBeenLastCalledWith(true));
  await wait();
  await act(async () => end.arrive(pdf('a.pdf')));
  await waitFor(() => expect(listed).toHaveLength(1));
  expect(screen.queryByText('Aguarde o envio do arquivo')).toBeNull();
});

test('where nothing names the failed file, the error dialog tells of it', async () => {
  jest.mocked(showUnexpectedError).mockClear();
  open('authorization');
  send.mockResolvedValueOnce('failed');
  await choose('Documentos', pdf('a.pdf'));
  await waitFor(() => expect(showUnexpectedError).toHaveBeenCalledTimes(1));
  expect(screen.queryByText('a.pdf')).toBeNull();
});

test('where the member sends by hand, a failed file can be sent again', async () => {
  open('authorizationDetails');
  send.mockResolvedValueOnce('failed');
  await choose('Documentos', pdf('a.pdf'));
  fireEvent.press(await screen.findByRole('button', { name: 'Enviar' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Reenviar' }));
  await waitFor(() => expect(listed).toHaveLength(1));
  expect(send).toHaveBeenCalledTimes(2);
});

test.each([
  ['a refusal', [422, 200]],
  ['a lost answer', [0, 422]],
])('a file leaves the list once the back end has deleted it: after %s', async (_, statuses) => {
  open('reimbursement');
  await choose('Documentos', pdf('a.pdf'));
  remove.mockReset();
  for (const statusCode of statuses) remove.mockResolvedValueOnce({ statusCode });
  jest.mocked(showUnexpectedError).mockClear();
  const removeFile = async () => {
    fireEvent.press(await screen.findByRole('button', { name: 'Excluir a.pdf' }));
    fireEvent.press(screen.getByRole('button', { name: 'Excluir' }));
  };
  await removeFile();
  await waitFor(() => expect(showUnexpectedError).toHaveBeenCalledTimes(1));
  expect(listed).toHaveLength(1);
  await removeFile();
  await waitFor(() => expect(listed).toHaveLength(0));
  expect(showUnexpectedError).toHaveBeenCalledTimes(1);
});

test('names, sizes and answers are read alike for all', () => {
  expect(['Exame.Final.PDF', '文件.pdf', 'laudo'].map(plainName)).toEqual(['Exame.Final.pdf', 'arquivo.pdf', 'laudo']);
  const sizes = [undefined, 0, 1023, 1024, 1536, 1048575, 1048576, LIMIT];
  expect(sizes.map(formatBytes)).toEqual('0 Bytes,0 Bytes,1023Bytes,1kb,2kb,1024kb,1mb,10mb'.split(','));
  expect([outcomeOf(200, 7), outcomeOf(200), outcomeOf(201, 7), outcomeOf(0)]).toEqual([
    { code: 7 },
    'unknown',
    'failed',
    'unknown',
  ]);
});
