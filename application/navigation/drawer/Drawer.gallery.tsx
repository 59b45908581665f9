import { useEffect } from 'react';

import '../texts';

import { PersistentReactQueryProvider } from '@/core/query';
import { AuthContextProvider, useAuth } from '@/core/session';
import { CustomHeaderTheme } from '@/design-system';
import { connectSideActions } from '@/design-system/stack-headers';

import { SideActions } from '../header-actions/SideActions';
import { DrawerProfileProvider } from './DrawerProfileProvider';

connectSideActions(SideActions);

function Member() {
  const { changeBeneficiary } = useAuth();
  useEffect(
    () =>
      changeBeneficiary({
        cdUsuarioC: '1',
        nmUsuarioC: 'ANA LIMA SOUZA',
        tipoUsuarioC: 'TITULAR',
        tipoPlanoC: 'SAUDE+ODONTO',
      }),
    [changeBeneficiary],
  );
  return <CustomHeaderTheme showSideActions />;
}

export default function Page() {
  return (
    <PersistentReactQueryProvider>
      <AuthContextProvider>
        <DrawerProfileProvider>
          <Member />
        </DrawerProfileProvider>
      </AuthContextProvider>
    </PersistentReactQueryProvider>
  );
}
