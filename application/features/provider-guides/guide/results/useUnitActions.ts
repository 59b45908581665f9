import { useCallback, useState } from 'react';

import { phoneAddress } from '@/core/device';
import { t } from '@/core/translations';
import { SERVICE_TYPE_ENUM } from '@/core/vocabulary/medicalServiceTypes';
import { TelemedicineProviderName } from '@/core/vocabulary/providers';
import { openLink, useToast } from '@/design-system';
import { startToggledBooking } from '@/features/start-booking';

import type { GuideUnit, SectionKind } from '../records';
import { useGuide } from '../store';

type Kind = Parameters<typeof startToggledBooking>[0];

/** What members can book at a unit: only the group's own clinics and laboratories take bookings of the app. */
export function bookingKindOf({ tipo, nmPrestador }: GuideUnit, section: SectionKind): Kind | undefined {
  if (nmPrestador === TelemedicineProviderName) return 'TELECONSULTATION';
  if (section !== 'own') return undefined;
  if (tipo === SERVICE_TYPE_ENUM.CONSULTORIOS_CLINICAS) return 'HEALTH';
  return tipo === SERVICE_TYPE_ENUM.SERVICOS_AUXILIARES ? 'EXAM' : undefined;
}

/** Begins a booking, one at a time. The unit is chosen there once more. */
export function useBookingButton() {
  const [isBusy, setIsBusy] = useState(false);
  return {
    isBusy,
    book: async (kind: Kind) => {
      setIsBusy(true);
      await startToggledBooking(kind);
      setIsBusy(false);
    },
  };
}

/** Calls a unit. A dentist with one number is dialled at once. */
export function useCall(openPhones: (phones: readonly string[]) => void) {
  const isDental = useGuide().name === 'dental';
  const { createToast } = useToast();
  return useCallback(
    ({ nuTelefone: phones }: GuideUnit) => {
      const [first] = phones;
      if (!first) createToast({ title: t('COMMON.PHONE_UNAVAILABLE'), duration: 2000 });
      else if (isDental && phones.length === 1) void openLink(phoneAddress(first));
      else openPhones(phones);
    },
    [createToast, isDental, openPhones],
  );
}
