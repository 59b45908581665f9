import { useOpening } from '@/core/query';
import { openLink } from '@/design-system';
import { addressIn, BenefitsService } from '@/features/links';

/** By the name of the screen where a member starts: what the programme calls that place. */
export const TrevanseTagParametric: Record<string, string> = {
  Start: 'banner_home',
  AppointmentConfirmation: 'banner_agendamento',
  Schedule_Details: 'banner_agendamento',
  InvoiceHistory: 'banner_boletos',
  RegistrationDataList: 'banner_drawer',
};

/** Opens the member's own page of the refer-a-friend programme. */
export function useReferral(route: string) {
  return useOpening(async () => {
    const address = addressIn(await new BenefitsService().getTrevanseUrlV2(TrevanseTagParametric[route]));
    return address ? () => openLink(address) : undefined;
  });
}
