import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { AxiosHttpClient, type HttpResponse } from '@/core/http';
import { keyValue } from '@/core/platform/keyValue';
import { PersistentReactQueryProvider, queryClient } from '@/core/query';

import { FeatureNameEnum } from './FeatureNameEnum';
import { isFeatureEnabled } from './isFeatureEnabled';
import { featureQuery, useFeatureFlagQuery } from './useFeatureFlagQuery';

const request = jest.spyOn(AxiosHttpClient.prototype, 'request');
const answer = (result: HttpResponse) => request.mockResolvedValue(result as HttpResponse<never>);

test.each<[string, HttpResponse, boolean | undefined]>([
  ['an enabled toggle is on', { statusCode: 200, body: { enabled: true } }, true],
  ['a disabled one is off', { statusCode: 200, body: { enabled: false } }, false],
  ['an unknown one has no value', { statusCode: 404, body: {} }, undefined],
  ['without an answer it is off', { statusCode: 0 }, false],
])('%s', async (_, result, value) => {
  answer(result);
  expect(await isFeatureEnabled(FeatureNameEnum.PACMAN)).toBe(value);
});

test('a toggle that nobody answers is given up after half a minute: it takes a connection from all else', async () => {
  jest.useFakeTimers();
  request.mockImplementation(
    ({ signal }) => new Promise((done) => signal?.addEventListener('abort', () => done({ statusCode: 0 }))),
  );
  const asked = isFeatureEnabled(FeatureNameEnum.AUTOSOL);
  expect(await Promise.race([asked, jest.advanceTimersByTimeAsync(29_000)])).toBeUndefined();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await asked).toBe(false);
  jest.useRealTimers();
});

test('whoever waits for a slow toggle finds it as it was heard last; where it never was, the answer counts', async () => {
  jest.useFakeTimers();
  answer({ statusCode: 200, body: { enabled: true } });
  await isFeatureEnabled(FeatureNameEnum.PACMAN);
  request.mockImplementation(
    () => new Promise((done) => setTimeout(done, 15_000, { statusCode: 200, body: { enabled: true } })),
  );
  const known = isFeatureEnabled(FeatureNameEnum.PACMAN);
  const unknown = isFeatureEnabled(FeatureNameEnum.LAUDO_EXAMES);
  await jest.advanceTimersByTimeAsync(3000);
  expect(await known).toBe(true);
  await jest.advanceTimersByTimeAsync(12_000);
  expect(await unknown).toBe(true);
  jest.useRealTimers();
});

test('a slow toggle is off after three seconds, and on when its answer comes', async () => {
  jest.useFakeTimers();
  queryClient.clear();
  request.mockImplementation(
    () => new Promise((done) => setTimeout(done, 15_000, { statusCode: 200, body: { enabled: true } })),
  );
  const cached = queryClient.fetchQuery(featureQuery(FeatureNameEnum.PACMAN));
  await jest.advanceTimersByTimeAsync(3000);
  expect(await cached).toBe(false);
  await jest.advanceTimersByTimeAsync(12_000);
  expect(queryClient.getQueryData([FeatureNameEnum.PACMAN])).toBe(true);

  // Switched off meanwhile: a newer answer stays.
  const ask = () => queryClient.fetchQuery({ ...featureQuery(FeatureNameEnum.PACMAN), staleTime: 0 });
  const slow = ask();
  await jest.advanceTimersByTimeAsync(3000);
  await slow;
  answer({ statusCode: 200, body: { enabled: false } });
  await ask();
  await jest.advanceTimersByTimeAsync(12_000);
  expect(queryClient.getQueryData([FeatureNameEnum.PACMAN])).toBe(false);
  jest.useRealTimers();
});

test('an answer counts as soon as it comes; what stands where the next start knows from the beginning, also of a newer build', async () => {
  queryClient.clear();
  const { MY_REFERRALS, COMMUNICATES } = FeatureNameEnum;
  const open = () =>
    renderHook(() => [MY_REFERRALS, COMMUNICATES].map((name) => useFeatureFlagQuery(name).data), {
      wrapper: PersistentReactQueryProvider,
    });
  answer({ statusCode: 200, body: { enabled: false } });
  const first = open();
  await waitFor(() => expect(queryClient.getQueryData([COMMUNICATES])).toBe(false));
  answer({ statusCode: 200, body: { enabled: true } });
  await act(() => queryClient.refetchQueries());
  await waitFor(() => expect(first.result.current).toEqual([true, true]));
  const kept = async () => (await keyValue.getItem('REACT_QUERY_OFFLINE_CACHE')) ?? '';
  await waitFor(async () => expect(await kept()).toContain('"data":true'));
  first.unmount();
  await keyValue.setItem('REACT_QUERY_OFFLINE_CACHE', (await kept()).replace(/"buster":"/, '"buster":"older '));
  queryClient.clear();
  request.mockReturnValue(new Promise(() => {}));
  const next = open();
  await waitFor(() => expect(next.result.current).toEqual([true, false]));
  next.unmount();
});

test('a toggle is asked for once in five minutes, also when it has no value', async () => {
  queryClient.clear();
  request.mockClear();
  answer({ statusCode: 404, body: {} });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  const look = () => renderHook(() => useFeatureFlagQuery(FeatureNameEnum.PACMAN), { wrapper });
  const { result } = look();
  expect(result.current.data).toBe(false);
  await waitFor(() => expect(result.current.isFetched).toBe(true));
  expect(look().result.current).toMatchObject({ data: false, isError: false });
  expect(request).toHaveBeenCalledTimes(1);
});

test('a toggle that could not be read is off for a moment, not for five minutes', async () => {
  jest.useFakeTimers();
  queryClient.clear();
  const ask = () => queryClient.fetchQuery(featureQuery(FeatureNameEnum.PACMAN));
  answer({ statusCode: 500 });
  expect(await ask()).toBe(false);
  answer({ statusCode: 200, body: { enabled: true } });
  expect(await ask()).toBe(false);
  jest.advanceTimersByTime(10_000);
  expect(await ask()).toBe(true);
  jest.useRealTimers();
});
