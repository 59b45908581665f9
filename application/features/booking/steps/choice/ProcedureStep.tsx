import { useRoute } from '@react-navigation/native';

import { MedicalGuideSelectProcedure, showUnitsFor } from '@/features/procedure-search';

import { useBookingOperations } from '../../flow';

/** Shows procedures of the guide that can't be booked as an exam, and the providers near the place of the booking. */
export function ProcedureStep() {
  const { initialSearchValue } = (useRoute().params ?? {}) as { initialSearchValue?: string };
  const { now } = useBookingOperations();
  return (
    <MedicalGuideSelectProcedure
      initialSearchValue={initialSearchValue}
      setSelectedProcedure={(procedure) => {
        const { nmCidade = '', nmUf = '', cdUf = '', byManual = false, lat, long } = now().scheduleData.district ?? {};
        showUnitsFor(procedure, { city: nmCidade, state: nmUf, uf: cdUf, isByManual: byManual, lat, long });
      }}
    />
  );
}
