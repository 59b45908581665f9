import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { SideDrawer, type SideDrawerHandle } from '@/design-system';

import { useCloseOnLeaving } from '../place';
import { Content } from './Content';
import { DrawerContext } from './useDrawer';

/** Loads the drawer's content before the member opens it, but only after the home has loaded. */
function useContentAtHand() {
  const hasBeneficiary = useAuth().selectedBeneficiary !== undefined;
  const [isAtHand, setIsAtHand] = useState(false);
  useEffect(() => {
    if (!hasBeneficiary) return undefined;
    const afterTheHome = setTimeout(() => setIsAtHand(true), 3000);
    return () => clearTimeout(afterTheHome);
  }, [hasBeneficiary]);
  return [isAtHand, setIsAtHand] as const;
}

/** Puts the profile drawer above all screens of a signed-in member. */
export function DrawerProfileProvider({ children }: { children: ReactNode }) {
  const drawerRef = useRef<SideDrawerHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [isContentAtHand, setIsContentAtHand] = useContentAtHand();
  const [moves] = useState(() => ({
    open: () => drawerRef.current?.open(),
    close: () => drawerRef.current?.close(),
  }));
  const drawer = useMemo(() => ({ drawerRef, ...moves, isOpen }), [moves, isOpen]);
  useCloseOnLeaving(isOpen, moves.close);
  return (
    <DrawerContext value={drawer}>
      {children}
      <SideDrawer
        ref={drawerRef}
        label={t('PROFILE_DRAWER.TITLE')}
        onOpen={() => {
          setIsContentAtHand(true);
          setIsOpen(true);
        }}
        onClose={() => setIsOpen(false)}
      >
        {isContentAtHand && <Content />}
      </SideDrawer>
    </DrawerContext>
  );
}
