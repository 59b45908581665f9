import { useEffect, useState, type ReactNode } from 'react';
import { Text } from 'react-native';

import { PersistentReactQueryProvider } from '@/core/query';
import { AuthService } from '@/core/services';
import { AuthContextProvider, session, storeFreshSignIn, useAuth } from '@/core/session';
import { ExpiredTokenModalProvider, UnexpectedErrorModalProvider } from '@/design-system';

const who = new URLSearchParams(globalThis.location?.search).get('member') ?? 'm1';

/** Shows screens that need a member: the first demo member, or another with `&member=m6` in the address. */
export function SignedIn({ children }: { children: ReactNode }) {
  return (
    <PersistentReactQueryProvider>
      <AuthContextProvider>
        <UnexpectedErrorModalProvider>
          <ExpiredTokenModalProvider>
            <Member>{children}</Member>
          </ExpiredTokenModalProvider>
        </UnexpectedErrorModalProvider>
      </AuthContextProvider>
    </PersistentReactQueryProvider>
  );
}

function Member({ children }: { children: ReactNode }) {
  const { changeTokenState, getAllPlans, getAllBeneficiaries, getInfosBeneficiary, savePlanAndBeneficiarySelected } =
    useAuth();
  const [state, setState] = useState('…');
  useEffect(() => {
    const signIn = async () => {
      // a page that is loaded again goes on with what the member has stored
      if (sessionStorage.getItem('member') === who) {
        await getInfosBeneficiary();
        if (session().selectedBeneficiary) return;
      }
      const sent = { identificador: 3, usuario: `${who}@example.com`, senha: 'Demo1!' };
      const { body } = await new AuthService().authenticate(sent);
      if (!body?.login_token) throw new Error('The sandbox back end refused the sign-in.');
      await storeFreshSignIn(body.login_token);
      changeTokenState(body.login_token);
      await getAllPlans();
      const [plan] = session().plans;
      await savePlanAndBeneficiarySelected((await getAllBeneficiaries(plan))?.[0], plan);
      sessionStorage.setItem('member', who);
    };
    signIn().then(
      () => setState(''),
      (error: unknown) => setState(String(error)),
    );
  }, [changeTokenState, getAllPlans, getAllBeneficiaries, getInfosBeneficiary, savePlanAndBeneficiarySelected]);
  return state ? <Text>{state}</Text> : children;
}
