import { useAuth, useIsSideBarPending } from '@/core/session';

import { getMostPriorityBill, type Obligation } from './bills';
import { getObligationsListTavernio, regionalMember } from './regionalBills';
import { useHomeDetails, useHomeQuery } from './useHomeDetails';

/** The bill to pay first, of the member's own and those of the regional operator. */
export function useUrgentBill() {
  const { infosBeneficiary } = useAuth();
  const isSideBarPending = useIsSideBarPending();
  const { homeData, isHomeDataLoading, isBillMissing } = useHomeDetails();
  const member = regionalMember(infosBeneficiary);
  const regional = useHomeQuery(
    async () => (member ? getObligationsListTavernio(member) : []),
    'regionalBills',
    member !== undefined,
  );

  // Only the side bar tells whether there may be regional bills.
  const isSideBarMissing = infosBeneficiary === undefined;
  const bills: (Obligation | undefined)[] = [homeData?.obligation, ...(regional.data ?? [])];
  const bill = getMostPriorityBill(bills.filter((one) => one !== undefined));
  return {
    bill,
    isLoading: isHomeDataLoading || regional.isLoading || isSideBarPending,
    /** Never to be taken for "no bill". */
    hasFailed: isBillMissing || (!bill && (regional.isError || isSideBarMissing)),
    /** Asks for the regional bills again if they have failed. All else the home itself asks for. */
    retryRegional: () => {
      if (regional.isError) void regional.retry();
    },
  };
}
