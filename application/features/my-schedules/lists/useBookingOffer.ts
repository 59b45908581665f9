import { appBrand, BrandsTypeEnum, ENABLE_DENTAL_BOOKING } from '@/core/brand';
import { useAuth, useCanceledContract, useSuspendedContract } from '@/core/session';
import { PlanTypes } from '@/core/vocabulary';
import { startBooking } from '@/features/start-booking';

/** Begins a booking, where the plan has one. */
export function useBookingOffer(): (() => void) | undefined {
  const { infosBeneficiary, selectedPlan } = useAuth();
  const { isSuspended } = useSuspendedContract();
  const { isCancelled } = useCanceledContract();
  const isDental = selectedPlan?.tipoPlanoC === PlanTypes.ODONTO;
  const isCovered =
    appBrand === BrandsTypeEnum.CORVANE ||
    (!infosBeneficiary?.sideBar.flPlanoSomenteHospitalar && (!isDental || ENABLE_DENTAL_BOOKING));
  return !isSuspended && !isCancelled && isCovered ? () => startBooking() : undefined;
}
