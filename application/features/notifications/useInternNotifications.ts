import { useQuery } from '@tanstack/react-query';

import { useAuth, useSuspendedContract } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { getPaymentsHistoryYear, useEletronicBillService } from '@/features/financial';
import { useHomeDetails } from '@/features/home-data';
import { useMyReferralsHome } from '@/features/referrals';

import { markAsRead, useReadNotifications } from './readNotifications';
import { listNotifications } from './rules/listNotifications';

/** The latest year with an income-tax statement, as far as members may see the statements. */
function useLastStatementYear() {
  const { selectedBeneficiary } = useAuth();
  const { data: isOffered } = useFeatureFlagQuery(FeatureNameEnum.IR_STATEMENT);
  const { data: years } = useQuery({
    queryKey: ['statement-years', selectedBeneficiary?.cdUsuarioC, selectedBeneficiary?.nuContrato],
    queryFn: async () => (await getPaymentsHistoryYear(false)) ?? [],
    enabled: isOffered === true,
    staleTime: Infinity,
  });
  return Number(years?.at(-1)?.ano);
}

/** What the member is told of behind the bell. Nothing is sent for it: it follows from what the app knows. */
export function useInternNotifications() {
  const { selectedPlan } = useAuth();
  const { isSuspended } = useSuspendedContract();
  const { showWarning } = useMyReferralsHome();
  const { homeData, isHomeDataLoading, isBillMissing, retryHomeData } = useHomeDetails();
  const { data: readIds } = useReadNotifications();
  const lastStatementYear = useLastStatementYear();
  const { showReminderInHome: hasInvoiceOffer, onVerifyEmail: openInvoiceOffer } = useEletronicBillService();

  const notificationsList = listNotifications({
    nuContrato: selectedPlan?.nuContrato,
    isSuspended,
    hasReferrals: showWarning,
    bill: homeData?.obligation?.linhaDigitavel,
    lastStatementYear,
    hasInvoiceOffer,
    readIds: readIds ?? [],
  });
  return {
    notificationsList,
    markAsRead,
    openInvoiceOffer,
    isLoading: readIds === undefined || (homeData === undefined && isHomeDataLoading),
    /** Something may be missing. */
    hasFailed: isBillMissing,
    retry: () => void retryHomeData(),
  };
}
