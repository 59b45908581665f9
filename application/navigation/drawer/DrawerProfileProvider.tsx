import { useMemo, useRef, useState, type ReactNode } from 'react';

import { t } from '@/core/translations';
import { SideDrawer, type SideDrawerHandle } from '@/design-system';

import { Content } from './Content';
import { DrawerContext } from './useDrawer';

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
    <DrawerContext value={drawer}>
      {children}
      <SideDrawer
        ref={drawerRef}
        label={t('PROFILE_DRAWER.TITLE')}
        onOpen={() => setIsOpen(true)}
        onClose={() => setIsOpen(false)}
      >
        <Content />
      </SideDrawer>
    </DrawerContext>
  );
}
