import { useQuery } from '@tanstack/react-query';

import { keyValue } from '@/core/platform/keyValue';
import { queryClient } from '@/core/query';
import { SendError } from '@/core/reporting';
import { FlowStorageConfig } from '@/core/storage';

const { key } = FlowStorageConfig.storeNotifications.paths;

async function readIds(): Promise<string[]> {
  try {
    const ids: unknown = JSON.parse((await keyValue.getItem(key)) ?? '[]');
    return Array.isArray(ids) ? ids.filter((id) => typeof id === 'string') : [];
  } catch (error) {
    SendError(error);
    return [];
  }
}

const stored = { queryKey: [key], queryFn: readIds, staleTime: Infinity };

/** The ids of all notifications that were marked as read on this phone. */
export const useReadNotifications = () => useQuery(stored);

/** Remembers a notification as read. */
export async function markAsRead(id: string): Promise<void> {
  await queryClient.ensureQueryData(stored);
  // Read after the wait: another one may have been marked meanwhile.
  const ids = queryClient.getQueryData<string[]>(stored.queryKey) ?? [];
  if (ids.includes(id)) return;
  const all = [...ids, id];
  queryClient.setQueryData(stored.queryKey, all);
  await keyValue.setItem(key, JSON.stringify(all)).catch(SendError);
}
