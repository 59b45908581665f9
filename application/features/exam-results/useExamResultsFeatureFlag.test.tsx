import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { transport } from '@/core/http';
import { queryClient } from '@/core/query';

import { useExamResultsFeatureFlag } from './useExamResultsFeatureFlag';

const respond = jest.spyOn(transport, 'request');
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const visit = async () => {
  const { result, unmount } = renderHook(useExamResultsFeatureFlag, { wrapper });
  await act(async () => {});
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  unmount();
  return result.current.isEnabled;
};

test('the tabs follow the last answer, and a failed one means off', async () => {
  respond.mockResolvedValue({ status: 500 });
  expect(await visit()).toBe(false);
  respond.mockResolvedValue({ status: 200, data: { enabled: true } });
  await visit();
  expect(await visit()).toBe(true);
  respond.mockResolvedValue({ status: 0 });
  await visit();
  expect(await visit()).toBe(false);
});
