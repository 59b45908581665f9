import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from './queryClient';
import { usePagedList } from './usePagedList';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

/** Four items on two pages, and how the answers to come fail or wait. */
function open() {
  const asked: number[] = [];
  const answers: (() => Promise<void>)[] = [];
  const loadPage = async (page: number) => {
    asked.push(page);
    await answers.shift()?.();
    return { items: [`${page}a`, `${page}b`], total: 4 };
  };
  const { result } = renderHook(() => usePagedList({ queryKey: ['letters'], loadPage }), { wrapper });
  return { list: result, asked, answers };
}
const fail = () => Promise.reject(new Error('no answer'));
const reload = () => act(() => queryClient.refetchQueries({ queryKey: ['letters'] }));

beforeEach(() => queryClient.clear());

test('another try asks for what failed, and leaves what is there', async () => {
  const { list, asked, answers } = open();
  await waitFor(() => expect(list.current.items).toHaveLength(2));
  answers.push(fail);
  act(() => list.current.loadMore());
  await waitFor(() => expect(list.current.isError).toBe(true));
  act(() => list.current.retry());
  await waitFor(() => expect(list.current).toMatchObject({ isError: false, items: ['1a', '1b', '2a', '2b'] }));
  expect(asked).toEqual([1, 2, 2]);

  // All pages are there: what failed is their reload.
  answers.push(fail);
  await reload();
  await waitFor(() => expect(list.current.isError).toBe(true));
  let answer = () => {};
  answers.push(() => new Promise((resolve) => (answer = resolve)));
  act(() => list.current.loadMore());
  await waitFor(() => expect(list.current).toMatchObject({ isLoading: false, isLoadingMore: true }));
  expect(list.current.items).toHaveLength(4);
  answer();
  await waitFor(() => expect(list.current).toMatchObject({ isError: false, isLoadingMore: false }));
  expect(asked).toEqual([1, 2, 2, 1, 1, 2]);
});

test('what is added or taken away between two pages stands there once, or not at all', async () => {
  let letters = ['a', 'b', 'c', 'd'];
  const loadPage = async (page: number) => ({
    items: letters.slice(page * 2 - 2, page * 2),
    total: letters.length,
  });
  const { result } = renderHook(() => usePagedList({ queryKey: ['letters'], loadPage }), { wrapper });
  await waitFor(() => expect(result.current.items).toEqual(['a', 'b']));
  letters = ['new', ...letters];
  act(() => result.current.loadMore());
  await waitFor(() => expect(result.current.items).toEqual(['new', 'a', 'b', 'c']));
  letters = ['b', 'c', 'd'];
  act(() => result.current.loadMore());
  await waitFor(() => expect(result.current.items).toEqual(letters));
});

test('the end of the list is not forgotten while its pages are loaded anew', async () => {
  const { list, asked, answers } = open();
  await waitFor(() => expect(list.current.items).toHaveLength(2));
  let answer = () => {};
  answers.push(() => new Promise((resolve) => (answer = resolve)));
  const reloaded = queryClient.refetchQueries({ queryKey: ['letters'] });
  await waitFor(() => expect(asked).toEqual([1, 1]));
  await act(async () => {});
  act(() => list.current.loadMore());
  act(() => list.current.loadMore());
  answer();
  await act(() => reloaded);
  await waitFor(() => expect(list.current.items).toHaveLength(4));
  expect(asked).toEqual([1, 1, 2]);
});
