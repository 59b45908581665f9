import { createContext, useContext, type RefObject } from 'react';

import type { SideDrawerHandle } from '@/design-system';

interface ProfileDrawer {
  drawerRef: RefObject<SideDrawerHandle | null>;
  open: () => void;
  close: () => void;
  /** True from the moment at which the drawer begins to open until it begins to close. */
  isOpen: boolean;
}

export const DrawerContext = createContext<ProfileDrawer | undefined>(undefined);

export function useDrawer(): ProfileDrawer {
  const drawer = useContext(DrawerContext);
  if (!drawer) throw new Error('useDrawerProfile must be used within DrawerProfileProvider');
  return drawer;
}
