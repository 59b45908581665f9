import { QueryObserver, useQuery } from '@tanstack/react-query';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { keyValue } from '@/core/platform/keyValue';
import { FeatureNameEnum } from '@/core/toggles/FeatureNameEnum';

import { forgetMemberData } from './forgetMemberData';
import { PersistentReactQueryProvider } from './PersistentReactQueryProvider';
import { queryClient } from './queryClient';
import { QueryKeys } from './QueryKeys';

const STORED = 'REACT_QUERY_OFFLINE_CACHE';
const stored = async () =>
  JSON.parse((await keyValue.getItem(STORED)) ?? '{"clientState":{"queries":[]}}').clientState.queries;

let answer = async (): Promise<string> => 'appointments of ana';

function Home() {
  const { data, isPending } = useQuery({ queryKey: [QueryKeys.GET_HOME_SCHEDULES], queryFn: () => answer() });
  return <Text>{isPending ? 'loading' : data}</Text>;
}
const open = () => render(<Home />, { wrapper: PersistentReactQueryProvider });

beforeEach(async () => {
  answer = async () => 'appointments of ana';
  queryClient.clear();
  await keyValue.removeItem(STORED);
});

test('only the home appointments outlive the app, and they show before the first answer', async () => {
  const first = open();
  await screen.findByText('appointments of ana');
  queryClient.setQueryData([QueryKeys.GET_BANNERS, 'SAUDE'], 'banner');
  void queryClient.prefetchQuery({
    queryKey: ['other', QueryKeys.GET_HOME_SCHEDULES],
    queryFn: () => new Promise(() => {}),
  });
  await waitFor(async () => expect(await stored()).toHaveLength(1));
  first.unmount();

  queryClient.clear();
  answer = () => new Promise(() => {});
  open();
  await screen.findByText('appointments of ana');
});

test('what came last outlives a failed refresh, and the next start asks again', async () => {
  const first = open();
  await screen.findByText('appointments of ana');
  answer = () => Promise.reject(new Error('no network'));
  await act(() => queryClient.refetchQueries());
  const { status, errorUpdatedAt } = queryClient.getQueryState([QueryKeys.GET_HOME_SCHEDULES])!;
  expect(status).toBe('error');
  const keptAt = async () => JSON.parse((await keyValue.getItem(STORED)) ?? '{}').timestamp;
  await waitFor(async () => expect(await keptAt()).toBeGreaterThanOrEqual(errorUpdatedAt));
  first.unmount();

  queryClient.clear();
  let isAsked = false;
  answer = () => new Promise(() => (isAsked = true));
  open();
  await screen.findByText('appointments of ana');
  expect(queryClient.getQueryState([QueryKeys.GET_HOME_SCHEDULES])?.status).toBe('success');
  await waitFor(() => expect(isAsked).toBe(true));
});

test('nothing of a member is left for the next, whatever is on the screen or still on its way', async () => {
  open();
  await screen.findByText('appointments of ana');
  await waitFor(async () => expect(await stored()).toHaveLength(1));
  queryClient.setQueryData([FeatureNameEnum.PACMAN], true);
  await queryClient
    .getMutationCache()
    .build(queryClient, { mutationFn: async () => 'protocol of ana' })
    .execute(undefined);
  let answerLate = (_: string) => {};
  const late = new QueryObserver(queryClient, {
    queryKey: ['late'],
    queryFn: () => new Promise<string>((resolve) => (answerLate = resolve)),
  });
  const stop = late.subscribe(() => {});

  answer = async () => 'appointments of bia';
  await act(async () => {
    await forgetMemberData();
    expect(await stored()).toEqual([]);
    answerLate('of ana');
  });
  await waitFor(() => expect(screen.queryByText('appointments of ana')).not.toBeOnTheScreen());
  await screen.findByText('appointments of bia');
  expect(queryClient.getQueryData(['late'])).toBeUndefined();
  expect(late.getCurrentResult().data).toBeUndefined();
  expect(queryClient.getQueryData([FeatureNameEnum.PACMAN])).toBe(true);
  expect(queryClient.getMutationCache().getAll()).toEqual([]);
  await waitFor(async () => expect(JSON.stringify(await stored())).toContain('bia'), { timeout: 3000 });
  expect(JSON.stringify(await stored())).not.toContain('ana');
  stop();
});
