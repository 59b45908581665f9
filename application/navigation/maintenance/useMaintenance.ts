import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { onReturn } from '@/core/platform/foreground';
import { keyValue } from '@/core/platform/keyValue';
import { QueryKeys } from '@/core/query';
import { FlowStorageConfig } from '@/core/storage';
import { FeatureFlagService, type ToggleResponse } from '@/core/toggles';
import { HttpStatusCode } from '@/core/vocabulary';

const TEN_MINUTES = 600_000;
const { show: storedKey } = FlowStorageConfig.generalMaintenance.paths;

const isOn = (body: ToggleResponse | ToggleResponse[] | undefined) =>
  (Array.isArray(body) ? body[0] : body)?.enabled === true;

/** Whether the operator has closed the whole app for a while. */
export function useMaintenance() {
  const [wasOpen, setWasOpen] = useState(false);
  const { data, refetch } = useQuery({
    queryKey: [QueryKeys.GENERAL_MAINTENANCE],
    queryFn: () => new FeatureFlagService().isGeneralMaintenance(),
    refetchInterval: TEN_MINUTES,
    // Each start asks once. The app goes on asking while it is closed, and also if nobody knows whether it was open
    // last time.
    enabled: ({ state: { data: answer } }) => !wasOpen || answer === undefined || isOn(answer.body),
  });

  useEffect(() => {
    const remember = (stored: string | null) => setWasOpen(stored === 'false');
    void keyValue.getItem(storedKey).then(remember, () => undefined);
  }, []);

  useEffect(() => onReturn(() => void refetch()), [refetch]);

  const isAnswered = data?.statusCode === HttpStatusCode.ok;
  const isGeneralMaintenance = isAnswered && isOn(data.body);
  useEffect(() => {
    if (!isAnswered) return;
    const stored = isGeneralMaintenance ? keyValue.removeItem(storedKey) : keyValue.setItem(storedKey, 'false');
    void stored.catch(() => undefined);
  }, [isAnswered, isGeneralMaintenance]);

  return { isGeneralMaintenance };
}
