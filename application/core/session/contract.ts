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

/** Whole days since a contract's end: 0 on that day, less than 0 before it; null where the date can't be read. */
function getCanceledContractDays(date: string): number | null {
  const days = Math.floor((sharedNow() - readDate(date).getTime()) / DAY);
  return Number.isNaN(days) ? null : days;
}

/** The date, once it has come: until then a contract whose end is known runs as any other. */
export const endedOn = (date = '') => (date && (getCanceledContractDays(date) ?? 0) < 0 ? '' : date);

/** When somebody's own contract ended; empty while it runs. */
export const cancellationDateOf = (one?: Beneficiary) =>
  endedOn(one?.dtCancelamentoC || one?.dataCancelamento || one?.dtCancelamento);

/** Among the people of a contract. Who has had several cards is listed with each: the one in force counts. */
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
