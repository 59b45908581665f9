import { useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { openLink } from '@/design-system';
import { addressIn, BenefitsService } from '@/features/links';
import { holdPress } from '@/navigation/place';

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
  const [isLoading, setIsLoading] = useState(false);

  const open = async (before?: () => void) => {
    const isHere = holdPress();
    setIsLoading(true);
    try {
      before?.();
      const address = addressIn(await new BenefitsService().getTrevanseUrlV2(TrevanseTagParametric[route]));
      if (address && isHere()) await openLink(address);
    } catch (error) {
      if (isHere()) showUnexpectedError(() => open(before));
      SendError(error);
    } finally {
      setIsLoading(false);
    }
  };
  return { open, isLoading };
}
