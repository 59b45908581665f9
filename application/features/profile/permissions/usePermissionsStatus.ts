import { useQuery } from '@tanstack/react-query';

import { readPermission, type PermissionKind } from '@/core/platform/permissions';

const isGranted = (kind: PermissionKind) =>
  readPermission(kind).then(
    (status) => status === 'granted',
    () => false,
  );

/** Which of these the app may use now. The member may come back from the phone's settings with another answer. */
export function usePermissionsStatus(kinds: readonly PermissionKind[]) {
  const { data: granted = [], refetch } = useQuery({
    queryKey: ['APP_PERMISSIONS_STATUS'],
    queryFn: async () => {
      const answers = await Promise.all(kinds.map(isGranted));
      return kinds.filter((_, index) => answers[index]);
    },
    refetchOnWindowFocus: 'always',
  });
  return { granted, refresh: () => void refetch() };
}
