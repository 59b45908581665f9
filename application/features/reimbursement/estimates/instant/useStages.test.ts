import { act, renderHook } from '@testing-library/react-native';

import { PreviewRequestModalityEnum } from '../modalities';
import { useStages } from './useStages';

const codes = (place: number) => ({
  protocol: `P${place}`,
  protocolCode: place,
  request: `R${place}`,
  requestCode: place,
});
const good = (content?: unknown) => Promise.resolve({ statusCode: 200, body: { content } });
let mockRequests = 0;
const mockService = {
  calculateReimbursementEstimate: jest.fn(() => good({ value: 80 })),
  createPreviewRequest: jest.fn((_: object) => good(codes((mockRequests += 1)))),
  includesProcedurePreview: jest.fn((_: object) => good()),
  completionPreviewRequest: jest.fn(() => good()),
  automaticAnalysis: jest.fn(() => good({ totalReimbursedAmount: 80 })),
};
jest.mock('../PreviewReimbursementService', () => ({ previewReimbursementService: () => mockService }));

const orderOf = (card: string) => ({
  card,
  procedureCode: '40304361',
  modality: PreviewRequestModalityEnum.EXAMS,
  contacts: { email: 'm2@example.com', phoneNumber: '85981230074' },
});

test('what began for one person is never finished for another', async () => {
  const { result } = renderHook(useStages);
  const run = (card: string) => act(() => result.current.run(orderOf(card)));
  mockService.includesProcedurePreview.mockResolvedValueOnce({ statusCode: 500, body: { content: undefined } });
  expect(await run('11420632248002')).toBeUndefined();

  expect(await run('11420632248003')).toMatchObject({ request: 'R2', protocol: 'P2' });
  expect(mockService.createPreviewRequest.mock.calls).toMatchObject([
    [{ patientCode: '11420632248002' }],
    [{ patientCode: '11420632248003' }],
  ]);
  expect(mockService.includesProcedurePreview).toHaveBeenLastCalledWith(
    expect.objectContaining({ protocolDetail: { protocol: 'P2', protocolCode: '2', request: 'R2', requestCode: '2' } }),
  );
  // The same once more: only the analysis is left to ask for.
  expect(await run('11420632248003')).toMatchObject({ request: 'R2' });
  expect(mockService.createPreviewRequest).toHaveBeenCalledTimes(2);
  expect(mockService.automaticAnalysis).toHaveBeenCalledTimes(2);
});
