import { useQuery } from '@tanstack/react-query';

import { getRealm } from '@/core/database';
import { QueryKeys } from '@/core/query';
import { isSameCode } from '@/core/storage';

import { useAuth } from './AuthContext';

/** Whether the chosen beneficiary is the person who has signed in. `data` is undefined until that is known. */
export function useIsAccountLogged() {
  const { selectedBeneficiary } = useAuth();
  const person = selectedBeneficiary?.cdPessoaC;
  return useQuery({
    queryKey: [QueryKeys.IS_ACCOUNT_LOGGED, person],
    queryFn: async () => isSameCode((await getRealm()).first('AccountData')?.cdPessoa, person),
    enabled: Boolean(person),
  });
}
