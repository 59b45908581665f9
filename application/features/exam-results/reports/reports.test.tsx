import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { transport } from '@/core/http';
import { saveFile, shareFile } from '@/core/platform/share';
import { DynamicThemeProvider, OverlayProvider, ToastProvider } from '@/design-system';

import { examReport, getMostRecentReport } from './examReport';
import { useReportDesk } from './useReportDesk';

jest.mock('@/core/platform/copies', () => ({ writeCopy: async (_: unknown, name: string) => `file:///${name}` }));
jest.mock('@/core/platform/share', () => ({ saveFile: jest.fn(async () => 'saved'), shareFile: jest.fn() }));

const respond = jest.spyOn(transport, 'request');
const pdf = { status: 200, data: new TextEncoder().encode('%PDF-1').buffer };
const blood = {
  cdAtendimento: 7,
  cdOcorrencia: 0,
  cdOrdem: 2,
  cdProcedimento: '0403',
  flOrigem: 'A',
  flTipoExame: 'L',
};
const report = (values: object = {}) => examReport.read({ ...blood, ...values }, 'report');

const around = ({ children }: { children: ReactNode }) => (
  <DynamicThemeProvider>
    <OverlayProvider>
      <ToastProvider>{children}</ToastProvider>
    </OverlayProvider>
  </DynamicThemeProvider>
);
const onTrouble = jest.fn();
const visit = () => renderHook(() => useReportDesk(onTrouble), { wrapper: around });
const start = () => visit().result;

beforeEach(() => jest.clearAllMocks());

test('a report is asked for by its own codes, and its link by nothing else', async () => {
  respond
    .mockResolvedValueOnce({ status: 200, data: { url: 'https://laudos.example/a?b=1' } })
    .mockResolvedValueOnce(pdf);
  // However slow the machine, the presses come close together.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(performance.now());
  const desk = start();
  await act(() => desk.current.save(report()));
  expect(respond.mock.calls[0]?.[0].params).toEqual({ ...blood, flFormato: 'link' });
  expect(respond.mock.calls[1]?.[0]).toMatchObject({ url: 'https://laudos.example/a?b=1' });
  expect(saveFile).toHaveBeenCalledWith(expect.objectContaining({ name: 'Laudo-0403.pdf' }), expect.anything());

  // The second press of a hurried finger finds the first one done.
  await act(() => desk.current.save(report()));
  expect(saveFile).toHaveBeenCalledTimes(1);
  clock.mockRestore();

  // What lacks a code is asked for by the others.
  respond.mockResolvedValueOnce({ status: 404 });
  await act(() => desk.current.save(report({ cdOrdem: null })));
  expect(respond.mock.lastCall?.[0].params).toEqual({ ...blood, cdOrdem: undefined, flFormato: 'link' });
});

test.each([
  [{ status: 404 }, 'inPreparation'],
  [{ status: 204 }, 'noContent'],
  [{ status: 500 }, 'failed'],
  [{ status: 200, data: {} }, 'failed'],
  [{ status: 200, data: { url: 'file:///etc' } }, 'failed'],
])('a link answered with %j: %s', async (answer, trouble) => {
  respond.mockResolvedValue(answer);
  const desk = start();
  await act(() => desk.current.open(report()));
  await act(() => desk.current.save(report()));
  expect(onTrouble.mock.calls.map(([told]) => told)).toEqual([trouble, trouble]);
});

test('a shared report has a name of its own, and who has left is taken to none', async () => {
  respond.mockResolvedValueOnce({ status: 200, data: { url: 'https://laudos.example/a' } }).mockResolvedValueOnce(pdf);
  const { result: desk, unmount } = visit();
  await act(() => desk.current.share(report(), 'Laudo', 'Falhou'));
  expect(shareFile).toHaveBeenCalledWith(expect.objectContaining({ name: 'laudo_7_2.pdf' }), expect.anything());

  let answer: (value: object) => void = () => {};
  respond.mockImplementation(() => new Promise((done) => (answer = done)));
  let opening: unknown;
  await act(async () => {
    opening = desk.current.open(report());
  });
  unmount();
  answer({ status: 200, data: { url: 'https://laudos.example/b' } });
  expect(await opening).toBeUndefined();
  expect(onTrouble).not.toHaveBeenCalled();
});

test('one report at a time; what the member stops has failed', async () => {
  let answer: (value: object) => void = () => {};
  respond.mockImplementation(() => new Promise((done) => (answer = done)));
  const desk = start();
  await act(async () => {
    void desk.current.save(report());
    void desk.current.save(report({ cdOrdem: 3 }));
  });
  expect(desk.current.isDoing('save', report())).toBe(true);
  expect(respond).toHaveBeenCalledTimes(1);
  await act(async () => {
    desk.current.cancel();
    answer({ status: 0 });
  });
  expect(desk.current.isBusy).toBe(false);
  expect(saveFile).not.toHaveBeenCalled();
  expect(onTrouble).toHaveBeenCalledWith('failed', report());
});

test.each([
  [['09/03/2024 17:30:00', '10/03/2024 08:00:00', null], 1],
  [['10/03/2024 08:00:00', '10/03/2024 08:00:00'], 0],
  [['10/03/2024', '09/03/2024 23:00:00'], 0],
  [['', 'em breve', 'amanhã'], 1],
  [['', null], -1],
])('of reports released %j the newest is number %i', (dates, newest) => {
  const reports = dates.map((dtLaudo) => report({ dtLaudo }));
  expect(reports.indexOf(getMostRecentReport(reports)!)).toBe(newest);
});

test('pictures give way to every released laboratory report', () => {
  const result = report({ dtLaudo: '09/03/2024 08:00:00' });
  const xRay = report({ flTipoExame: 'I', dtLaudo: '10/03/2024 08:00:00' });
  expect(getMostRecentReport([result, xRay])).toBe(result);
  expect(getMostRecentReport([report(), xRay])).toBe(xRay);
});
