import { navigationRef } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

/** The bottom tab that the present screen was opened over, if it was opened over one. */
export function tabBelow(): string | undefined {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const below = root?.routes[root.index]?.state?.routes.at(-2);
  if (below?.name !== Navigators.TAB_NAVIGATOR) return undefined;
  return below.state?.routes[below.state.index ?? 0]?.name;
}
