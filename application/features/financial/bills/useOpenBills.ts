import { useQuery } from '@tanstack/react-query';

import { useAuth } from '@/core/session';
import { dueTime, getObligationsListTavernio, regionalCredentials, type Obligation } from '@/features/home-data';

import { useRegional } from '../components/useRegional';
import { getObligationsList } from '../services/myFinance';

interface OpenBills {
  /** Own and regional ones, the one due first in front. */
  bills: Obligation[];
  /** The own bills show also when the regional ones did not come. */
  isWhole: boolean;
}

async function getOpenBills(member: ReturnType<typeof regionalCredentials>): Promise<OpenBills> {
  let failure: unknown;
  const regional = member
    ? getObligationsListTavernio(member).catch((error: unknown) => {
        failure = error;
        return [];
      })
    : [];
  const [own, others] = await Promise.all([getObligationsList(), regional]);
  if (failure && own.length === 0) throw failure;
  return { bills: [...others, ...own].sort((a, b) => dueTime(a) - dueTime(b)), isWhole: !failure };
}

/** The bills still to be paid. */
export function useOpenBills() {
  const { selectedBeneficiary, infosBeneficiary } = useAuth();
  const { isOn, isUnknown: isUndecided } = useRegional('bills');
  const member = isOn ? regionalCredentials(infosBeneficiary) : undefined;
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: ['openBills', selectedBeneficiary?.cdUsuarioC, member?.userCode],
    queryFn: () => getOpenBills(member),
    enabled: Boolean(selectedBeneficiary) && !isUndecided,
  });
  const bills = data?.bills ?? [];
  // After a failure nobody knows whether there is still none.
  const isUnknown = !data || (isError && bills.length === 0);
  return {
    bills,
    /** Some could not be loaded, or what shows may be out of date. */
    areBillsMissing: (isError || data?.isWhole === false) && !isFetching,
    isLoading: isUnknown && (isFetching || !isError),
    isError: isUnknown && isError && !isFetching,
    retry: () => void refetch(),
  };
}
