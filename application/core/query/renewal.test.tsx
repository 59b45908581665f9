import { useQuery } from '@tanstack/react-query';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';

import { PersistentReactQueryProvider } from './PersistentReactQueryProvider';
import { queryClient, ToldFailure } from './queryClient';
import { usePagedList } from './usePagedList';

const MINUTE = 60_000;
let passed = 0;
const { now } = Date;
jest.spyOn(Date, 'now').mockImplementation(() => now() + passed);

async function leaveFor(time: number) {
  const [, tell] = jest.mocked(AppState.addEventListener).mock.lastCall!;
  await act(async () => {
    tell('background');
    passed += time;
    tell('active');
  });
}

const asked: string[] = [];
let answer: (name: string) => Promise<string>;
const seen: string[] = [];

function Answer({ name, refetchOnWindowFocus }: { name: string; refetchOnWindowFocus?: boolean | 'always' }) {
  const { data, isFetching, isError } = useQuery({
    queryKey: [name],
    queryFn: () => {
      asked.push(name);
      return answer(name);
    },
    staleTime: Infinity,
    refetchOnWindowFocus,
  });
  const text = `${name}: ${isFetching ? 'loading' : isError ? 'failed' : data}`;
  seen.push(text);
  return <Text>{text}</Text>;
}
function Letters() {
  const { items, loadMore } = usePagedList({
    queryKey: ['letters'],
    loadPage: async (page) => ({ items: [`${await answer('letters')}${page}`], total: 2 }),
  });
  return <Text onPress={loadMore}>{items.join()}</Text>;
}

beforeEach(() => {
  queryClient.clear();
  answer = async () => '09:00';
});

test('whoever comes back after a while sees what is true now; until then, and without an answer, what was there', async () => {
  render(
    <>
      <Answer name="home" />
      <Answer name="booking" refetchOnWindowFocus={false} />
      <Answer name="permissions" refetchOnWindowFocus="always" />
      <Letters />
    </>,
    { wrapper: PersistentReactQueryProvider },
  );
  await screen.findByText('home: 09:00');
  act(() => screen.getByText('09:001').props.onPress());
  await screen.findByText('09:001,09:002');
  queryClient.setQueryData(['elsewhere'], 'old');

  asked.length = 0;
  passed += 10 * MINUTE;
  await leaveFor(MINUTE / 2);
  await waitFor(() => expect(asked).toEqual(['permissions']));
  expect(queryClient.getQueryState(['elsewhere'])?.isInvalidated).toBe(false);

  seen.length = 0;
  answer = () => Promise.reject(new Error('no network'));
  await leaveFor(10 * MINUTE);
  await waitFor(() => expect(asked.slice(1).sort()).toEqual(['home', 'permissions']));
  expect(seen).toEqual([]);

  answer = async () => '14:00';
  await leaveFor(10 * MINUTE);
  await screen.findByText('home: 14:00');
  expect(screen.getByText('booking: 09:00')).toBeTruthy();
  await screen.findByText('14:001,14:002');
  expect(seen.filter((text) => /loading|failed/.test(text))).toEqual([]);
  expect(queryClient.getQueryState(['elsewhere'])?.isInvalidated).toBe(true);
});

test('a failure is told to who asked and still waits, not to who comes back or has asked for something else', async () => {
  const tell = jest.fn();
  answer = (name) => Promise.reject(new ToldFailure(name, () => tell(name)));
  const { rerender } = render(<Answer name="banks" />, { wrapper: PersistentReactQueryProvider });
  await screen.findByText('banks: failed');
  expect(tell.mock.calls).toEqual([['banks']]);
  await leaveFor(10 * MINUTE);

  let failLate = () => {};
  answer = (name) => new Promise((_, reject) => (failLate = () => reject(new ToldFailure(name, () => tell(name)))));
  rerender(<Answer name="earlier search" />);
  await waitFor(() => expect(asked.at(-1)).toBe('earlier search'));
  answer = async () => 'found';
  rerender(<Answer name="search" />);
  await screen.findByText('search: found');
  await act(async () => failLate());
  expect(tell).toHaveBeenCalledTimes(1);
});

test("once the phone's clock was put back, earlier answers don't count as new", async () => {
  queryClient.setQueryData(['token'], 'old');
  render(<Answer name="home" />, { wrapper: PersistentReactQueryProvider });
  await screen.findByText('home: 09:00');
  const isStale = () =>
    queryClient
      .getQueryCache()
      .find({ queryKey: ['token'] })
      ?.isStaleByTime(5 * MINUTE);
  expect(isStale()).toBe(false);
  await leaveFor(-24 * 60 * MINUTE);
  expect(isStale()).toBe(true);
  answer = async () => '14:00';
  await leaveFor(2 * MINUTE);
  expect(await screen.findByText('home: 14:00')).toBeTruthy();
});

test('an answer that comes late takes the place of nothing that is newer', async () => {
  render(<Answer name="home" />, { wrapper: PersistentReactQueryProvider });
  await screen.findByText('home: 09:00');
  let answerLate = (_: string) => {};
  answer = () => new Promise((resolve) => (answerLate = resolve));
  await leaveFor(10 * MINUTE);
  passed += 1;
  act(() => void queryClient.setQueryData(['home'], 'changed by the member'));
  await act(async () => answerLate('09:00'));
  await waitFor(() => expect(screen.getByText('home: changed by the member')).toBeTruthy());
});
