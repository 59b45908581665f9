import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { readAnew, tellChange } from './changes';
import { queryClient } from './queryClient';
import { renewShown } from './renewal';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

/** The hour of an appointment, which the back end knows when it is asked, and tells when `answer` lets it. */
let hour: string;
let answers: (() => void)[];
const options = {
  queryKey: ['home', 'ana'],
  queryFn: () => {
    const told = hour;
    return new Promise<string>((resolve) => answers.push(() => resolve(told)));
  },
  staleTime: Infinity,
};
const open = () => renderHook(() => useQuery(options), { wrapper });
/** The answers come in the order in which they were asked for, or the last one first; each is taken before the next comes. */
const answer = (order: 'asked' | 'lastFirst') =>
  act(async () => {
    const waiting = answers.splice(0);
    for (const tell of order === 'asked' ? waiting : waiting.reverse()) {
      tell();
      await new Promise((resolve) => setTimeout(resolve));
    }
  });

beforeEach(() => {
  queryClient.clear();
  hour = '09:00';
  answers = [];
});

describe.each(['asked', 'lastFirst'] as const)('answers that come %s', (order) => {
  test.each([
    ['the first one', async () => undefined],
    [
      'another one',
      async () => {
        await answer('asked');
        void act(() => void queryClient.refetchQueries());
      },
    ],
    [
      'one that was asked for aside',
      async () => {
        await answer('asked');
        void renewShown();
      },
    ],
  ])('after a change no earlier answer counts: %s', async (_, reachRead) => {
    const { result, unmount } = open();
    await reachRead();
    await waitFor(() => expect(answers).toHaveLength(1));

    hour = '14:00';
    act(() => void tellChange(['home']));
    await answer(order);
    await waitFor(() => expect(result.current).toMatchObject({ data: '14:00', isFetching: false }));

    // Known changes show at once, and stay.
    void act(() => void (order === 'asked' ? queryClient.refetchQueries() : renewShown()));
    await waitFor(() => expect(answers).toHaveLength(1));
    hour = '16:00';
    act(() => void tellChange<string>(['home'], () => '16:00'));
    await waitFor(() => expect(result.current.data).toBe('16:00'));
    await answer(order);
    await waitFor(() => expect(result.current).toMatchObject({ data: '16:00', isFetching: false }));

    // Nobody sees it: it is asked for when it shows next.
    void act(() => void renewShown());
    await waitFor(() => expect(answers).toHaveLength(1));
    unmount();
    hour = '18:00';
    await tellChange(['home']);
    await answer(order);
    const again = open();
    await waitFor(() => expect(answers).toHaveLength(1));
    await answer(order);
    await waitFor(() => expect(again.result.current.data).toBe('18:00'));
  });

  test('whoever waited for an earlier answer gets the new one', async () => {
    const waiting = queryClient.fetchQuery(options);
    hour = '14:00';
    const now = readAnew(options);
    await answer(order);
    expect(await Promise.all([waiting, now])).toEqual(['14:00', '14:00']);
  });
});
