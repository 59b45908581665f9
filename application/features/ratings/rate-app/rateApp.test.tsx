import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { queryClient } from '@/core/query';
import { AuthContextProvider } from '@/core/session';
import { changeSession } from '@/core/session/store';
import { goBack, replaceWith } from '@/navigation/moves';

import { getRateAppSchema } from './getRateAppSchema';
import { RateAppScreen, type RateAppParams } from './RateAppScreen';

jest.mock('@/navigation/moves', () => ({
  ...jest.requireActual('@/navigation/moves'),
  goBack: jest.fn(),
  replaceWith: jest.fn(),
}));
const mockDocuments = {
  createDocumentWithId: jest.fn(),
  getDocument: jest.fn(),
  updateDocument: jest.fn(),
};
jest.mock('@/core/platform/documentDatabase', () => ({ useFirestore: () => mockDocuments }));

const token = `x.${btoa(JSON.stringify({ data: { cdPessoa: 77 } }))}.x`;
const send = () => fireEvent.press(screen.getByRole('button', { name: 'Enviar avaliação' }));
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function open(params?: RateAppParams) {
  changeSession({ token, selectedPlan: { nmPlano: 'Bronze' } } as never);
  render(
    <QueryClientProvider client={queryClient}>
      <AuthContextProvider>
        <RateAppScreen route={{ params }} />
      </AuthContextProvider>
    </QueryClientProvider>,
  );
  await pass(1);
}

beforeEach(() => {
  jest.useFakeTimers({ now: 1_000_000 });
  jest.clearAllMocks();
  mockDocuments.getDocument.mockResolvedValue({ id: 'x' });
  mockDocuments.updateDocument.mockResolvedValue({ success: true });
});
afterEach(() => jest.useRealTimers());

test.each([
  [undefined, '', ['RATE_APP.SCORE_REQUIRED', 'RATE_APP.TEXTAREA_REQUIRED', 'COMMON.MIN_10_CHARACTERS']],
  [3, '', ['RATE_APP.TEXTAREA_REQUIRED', 'COMMON.MIN_10_CHARACTERS']],
  [3, 'a'.repeat(4001), ['COMMON.EXCEEDED_CHARACTER_LIMIT']],
  [3, ' '.repeat(10), []],
  [5, '', []],
  [5, 'curto', ['COMMON.MIN_10_CHARACTERS']],
])('a score of %s with "%.9s" misses %j', async (score, review_comment, expected) => {
  const { errors } = await getRateAppSchema()
    .validate({ score, review_comment }, { abortEarly: false })
    .then(
      () => ({ errors: [] }),
      (error: { errors: string[] }) => error,
    );
  expect(errors).toEqual(expected);
});

test('the document is tried for three times, and once more on sending; the answer is sent once', async () => {
  mockDocuments.createDocumentWithId.mockResolvedValue({ success: false });
  await open({ type: 'EXAM', specialty: 'RAIO X' });
  await pass(60_000);
  expect(mockDocuments.createDocumentWithId).toHaveBeenCalledTimes(3);

  mockDocuments.createDocumentWithId.mockResolvedValue({ success: true });
  expect(screen.getByText('Como foi agendar seu exame?')).toBeTruthy();
  fireEvent.press(screen.getByRole('radio', { name: 'Nota 5 de 5' }));
  send();
  send();
  await pass(100);
  expect(mockDocuments.createDocumentWithId).toHaveBeenCalledTimes(4);
  expect(mockDocuments.createDocumentWithId).toHaveBeenLastCalledWith(
    'reviews',
    expect.stringMatching(/^771\d{6}$/),
    expect.objectContaining({ status: 'Not started', userId: 77, planName: 'Bronze', specialty: 'RAIO X' }),
  );
  expect(mockDocuments.updateDocument.mock.calls.map(([, , data]) => data)).toEqual(
    ['Partial', 'Completed'].map((status) => ({ status, reviewScore: 5, reviewCommentText: '' })),
  );
  expect(replaceWith).toHaveBeenCalledWith('RatingAppNavigator', 'ReviewSubmissionScreen', {
    isReviewResultSuccessful: true,
    feedbackType: 'positive',
    scheduleType: 'EXAM',
  });
});

test('who has closed the question meanwhile is not led to its result', async () => {
  mockDocuments.createDocumentWithId.mockResolvedValue({ success: true });
  mockDocuments.updateDocument.mockReturnValue(new Promise((done) => void setTimeout(done, 5000)));
  await open({ type: 'HEALTH' });
  fireEvent.press(screen.getByRole('radio', { name: 'Nota 4 de 5' }));
  send();
  await pass(100);
  fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  expect(goBack).toHaveBeenCalled();
  screen.unmount();
  await pass(20_000);
  expect(replaceWith).not.toHaveBeenCalled();
});
