import type { Beneficiary } from '@/core/database';
import { openAddress } from '@/core/platform/links';
import { useNetworkStatus } from '@/core/platform/network';
import { SendError } from '@/core/reporting';
import { settings } from '@/core/settings';
import { convertDateToBR } from '@/core/utils';

import { useAuth } from './AuthContext';
import { useUserCardOffline } from './offlineCard';

const DAY = 86_400_000;

function getCanceledContractDays(date: string): number | null {
  const days = Math.trunc((Date.now() - convertDateToBR(date).getTime()) / DAY);
  return Number.isNaN(days) ? null : days;
}

/** When somebody's own contract ended; empty while it runs. */
export const cancellationDateOf = (one?: Beneficiary) =>
  one?.dtCancelamentoC || one?.dataCancelamento || one?.dtCancelamento || '';

export function useCanceledContract() {
  const { selectedBeneficiary: member, infosBeneficiary } = useAuth();
  const { selectedBeneficiary: offline } = useUserCardOffline();

  const cancellationDate =
    cancellationDateOf(member) ||
    offline?.dtCancelamento ||
    offline?.dataCancelamento ||
    offline?.dtCancelamentoC ||
    infosBeneficiary?.beneficiary.dataCancelamento ||
    '';
  const cancellationDays = cancellationDate ? getCanceledContractDays(cancellationDate) : null;
  const days = cancellationDays ?? 0;

  return {
    cancellationDate,
    isCancelled: cancellationDate !== '',
    cancellationDays,
    verifyPeriod: (limit: number) => Boolean(cancellationDays) && limit > days,
    canceledPeriodTexts: days < 365 ? { years: 0, days } : { years: Math.floor(days / 365), days: days % 365 },
  };
}

const handleOpenRegularizeNowLink = () => openAddress(settings.URL_BILLING_CHAT).catch(SendError);

export function useSuspendedContract() {
  const { selectedPlan } = useAuth();
  const offline = useUserCardOffline();
  const plan = useNetworkStatus() ? selectedPlan : offline.selectedPlan;
  return { isSuspended: plan?.acessoSuspenso === true, handleOpenRegularizeNowLink };
}

export function useIsWithoutRights() {
  const { infosBeneficiary } = useAuth();
  return { isWithoutRight: infosBeneficiary?.beneficiary.flTitularSemDireito };
}
