import { useQuery } from '@tanstack/react-query';

import { useAuth } from '@/core/session';
import { dueTime, getObligationsListTavernio, regionalCredentials, type Obligation } from '@/features/home-data';

import { useRegional } from '../components/useRegional';
import { getObligationsList } from '../services/myFinance';

/** Own and regional bills, the one due first in front. Without the regional ones the own bills still show. */
async function getOpenBills(member: ReturnType<typeof regionalCredentials>): Promise<Obligation[]> {
  let failure: unknown;
  const regional = member
    ? getObligationsListTavernio(member).catch((error: unknown) => {
        failure = error;
        return [];
      })
    : [];
  const [own, others] = await Promise.all([getObligationsList(), regional]);
  if (failure && own.length === 0) throw failure;
  return [...others, ...own].sort((a, b) => dueTime(a) - dueTime(b));
}

/** The bills still to be paid. */
export function useOpenBills() {
  const { selectedBeneficiary, infosBeneficiary } = useAuth();
  const { isOn, isUnknown } = useRegional('bills');
  const member = isOn ? regionalCredentials(infosBeneficiary) : undefined;
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: ['openBills', selectedBeneficiary?.cdUsuarioC, member?.userCode],
    queryFn: () => getOpenBills(member),
    enabled: Boolean(selectedBeneficiary) && !isUnknown,
  });
  return {
    bills: data ?? [],
    isLoading: !data && (isFetching || !isError),
    isError: !data && isError && !isFetching,
    retry: () => void refetch(),
  };
}
