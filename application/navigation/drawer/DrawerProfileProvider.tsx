import { createContext, useContext, useMemo, useRef, useState, type ReactNode, type RefObject } from 'react';

import { t } from '@/core/translations';
import { SideDrawer, type SideDrawerHandle } from '@/design-system';

import { Content } from './Content';

interface ProfileDrawer {
  drawerRef: RefObject<SideDrawerHandle | null>;
  open: () => void;
  close: () => void;
  /** From the start of an opening until the start of a closing. */
  isOpen: boolean;
}

const Context = createContext<ProfileDrawer | undefined>(undefined);

/** Holds the profile drawer above everything that a signed-in member sees. */
export function DrawerProfileProvider({ children }: { children: ReactNode }) {
  const drawerRef = useRef<SideDrawerHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [moves] = useState(() => ({
    open: () => drawerRef.current?.open(),
    close: () => drawerRef.current?.close(),
  }));
  const drawer = useMemo(() => ({ drawerRef, ...moves, isOpen }), [moves, isOpen]);
  return (
    <Context value={drawer}>
      {children}
      <SideDrawer
        ref={drawerRef}
        label={t('PROFILE_DRAWER.TITLE')}
        onOpen={() => setIsOpen(true)}
        onClose={() => setIsOpen(false)}
      >
        <Content />
      </SideDrawer>
    </Context>
  );
}

export function useDrawer(): ProfileDrawer {
  const drawer = useContext(Context);
  if (!drawer) throw new Error('useDrawerProfile must be used within DrawerProfileProvider');
  return drawer;
}
