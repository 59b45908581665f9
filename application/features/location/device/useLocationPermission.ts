import { useCallback, useEffect, useState } from 'react';

import { askLocationPermission, readLocationPermission, type LocationPermission } from '@/core/platform/location';

/** Whether the app may know where the phone is; nothing until the phone has said so. */
export function useLocationPermission() {
  const [permission, setPermission] = useState<LocationPermission>();

  useEffect(() => {
    readLocationPermission().then(setPermission, () => undefined);
  }, []);

  const requestPermission = useCallback(async () => {
    const answer = await askLocationPermission().catch(() => undefined);
    if (answer) setPermission(answer);
    return answer;
  }, []);
  return { permission, requestPermission };
}
