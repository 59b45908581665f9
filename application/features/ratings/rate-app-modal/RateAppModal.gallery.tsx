import '../texts';

import { PersistentReactQueryProvider } from '@/core/query';
import { AuthContextProvider } from '@/core/session';

import { RateAppModal } from './RateAppModal';

export default function Page() {
  return (
    <PersistentReactQueryProvider>
      <AuthContextProvider>
        <RateAppModal visible />
      </AuthContextProvider>
    </PersistentReactQueryProvider>
  );
}
