import { useCallback, useEffect, useState } from 'react';

import { askPermission, readPermission, type PermissionKind, type PermissionStatus } from '@/core/platform/permissions';
import { loadingStatesEnum } from '@/core/vocabulary';

export type PermissionState = Record<PermissionStatus, boolean> & {
  /** The state was only read from the phone, and the member was not asked. */
  firstTime: boolean;
};

const stateOf = (status: PermissionStatus, firstTime: boolean): PermissionState => ({
  blocked: status === 'blocked',
  denied: status === 'denied',
  granted: status === 'granted',
  limited: status === 'limited',
  unavailable: status === 'unavailable',
  firstTime,
});

/** Whether the app may use a part of the phone, such as its storage, and the function that asks the member for it. */
export function usePermission(kind: PermissionKind) {
  const [permissionState, setPermissionState] = useState<PermissionState>();
  const [requestState, setRequestState] = useState<loadingStatesEnum>(loadingStatesEnum.PENDING);

  const find = useCallback(
    async (firstTime: boolean) => {
      try {
        const found = stateOf(await (firstTime ? readPermission(kind) : askPermission(kind)), firstTime);
        setPermissionState(found);
        setRequestState(loadingStatesEnum.DONE);
        return found;
      } catch {
        setRequestState(loadingStatesEnum.ERROR);
        return undefined;
      }
    },
    [kind],
  );
  const findAgain = (firstTime: boolean) => {
    setRequestState(loadingStatesEnum.PENDING);
    return find(firstTime);
  };

  useEffect(() => {
    void Promise.resolve(true).then(find);
  }, [find]);

  return {
    permissionState,
    requestState,
    checkPermissions: () => findAgain(true),
    requestPermission: () => findAgain(false),
  };
}
