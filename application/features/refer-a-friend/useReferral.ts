import { useOpening } from '@/core/query';
import { openLink } from '@/design-system';
import { addressIn, BenefitsService } from '@/features/links';

/** What the programme calls the places where members start, by the names of their screens. */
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
