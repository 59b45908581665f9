import type { Beneficiary } from '@/core/database';
import { sharedNow } from '@/core/http';
import { openAddress } from '@/core/platform/links';
import { useNetworkStatus } from '@/core/platform/network';
import { SendError } from '@/core/reporting';
import { settings } from '@/core/settings';
import { readDate } from '@/core/utils';
import { BeneficiaryTypesEnum } from '@/core/vocabulary';

import { useAuth } from './AuthContext';
import { useUserCardOffline } from './offlineCard';

const DAY = 86_400_000;

/** Full days since a contract ended: 0 on the day itself, negative before it, null if the date can't be read. */
function getCanceledContractDays(date: string): number | null {
  const days = Math.floor((sharedNow() - readDate(date).getTime()) / DAY);
  return Number.isNaN(days) ? null : days;
}

/**
 * The date on which a contract ended. Empty if the date still lies ahead: until then the contract is treated like any
 * other.
 */
export const endedOn = (date = '') => (date && (getCanceledContractDays(date) ?? 0) < 0 ? '' : date);

/** The date on which this person's own contract ended. Empty while it runs. */
export const cancellationDateOf = (one?: Beneficiary) =>
  endedOn(one?.dtCancelamentoC || one?.dataCancelamento || one?.dtCancelamento);

/**
 * The holder among the people of a contract. Somebody who has had several cards is listed once with each; the one that
 * is still valid counts.
 */
export function holderOf(people: readonly (Beneficiary | undefined)[]): Beneficiary | undefined {
  const holders = people.filter((one) => one?.tipoUsuarioC === BeneficiaryTypesEnum.HOLDER);
  return holders.find((one) => !cancellationDateOf(one)) ?? holders[0];
}

export function useCanceledContract() {
  const { selectedBeneficiary: member, infosBeneficiary } = useAuth();
  const { selectedBeneficiary: offline } = useUserCardOffline();

  const cancellationDate = endedOn(
    member?.dtCancelamentoC ||
      member?.dataCancelamento ||
      member?.dtCancelamento ||
      offline?.dtCancelamento ||
      offline?.dataCancelamento ||
      offline?.dtCancelamentoC ||
      infosBeneficiary?.beneficiary.dataCancelamento,
  );
  const cancellationDays = cancellationDate ? getCanceledContractDays(cancellationDate) : null;
  const days = cancellationDays ?? 0;

  return {
    cancellationDate,
    isCancelled: cancellationDate !== '',
    cancellationDays,
    verifyPeriod: (limit: number) => cancellationDays !== null && limit > cancellationDays,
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
