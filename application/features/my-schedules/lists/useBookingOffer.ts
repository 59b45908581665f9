import { appBrand, BrandsTypeEnum, ENABLE_DENTAL_BOOKING } from '@/core/brand';
import { useAuth, useCanceledContract, useSuspendedContract } from '@/core/session';
import { PlanTypes } from '@/core/vocabulary';
import { canBook, startBooking } from '@/features/start-booking';

/** Begins a booking, where the plan and the app have one. */
export function useBookingOffer(): (() => void) | undefined {
  const { infosBeneficiary, selectedPlan } = useAuth();
  const { isSuspended } = useSuspendedContract();
  const { isCancelled } = useCanceledContract();
  const isDental = selectedPlan?.tipoPlanoC === PlanTypes.ODONTO;
  const isCovered =
    appBrand === BrandsTypeEnum.CORVANE ||
    (!infosBeneficiary?.sideBar.flPlanoSomenteHospitalar && (!isDental || ENABLE_DENTAL_BOOKING));
  const isBuilt = canBook('ODONTO') || (!isDental && (canBook('HEALTH') || canBook('EXAM')));
  return !isSuspended && !isCancelled && isCovered && isBuilt ? () => startBooking() : undefined;
}
