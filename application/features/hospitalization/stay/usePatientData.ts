import { useQuery } from '@tanstack/react-query';

import { code, flag, listOrNone, object, optional, text, withDefault, type ValueOf } from '@/core/fields';
import { readAnswer } from '@/core/http';
import { QueryKeys } from '@/core/query';
import { useAuth } from '@/core/session';

import { stayService } from './MyHospitalizationServiceHttp';

const FIVE_MINUTES_IN_MS = 300_000;

const stay = object({
  /** Names the stay towards the back end. */
  serviceCode: optional(code),
  legalProviderName: withDefault(text, ''),
  conciergeEnabled: withDefault(flag, false),
  /** As the hospital writes it; empty until a discharge is planned. */
  dischargePlanTherapeuticDateTime: withDefault(text, ''),
  patientName: withDefault(text, ''),
  birthDate: withDefault(text, ''),
  stationName: withDefault(text, ''),
  bedName: withDefault(text, ''),
});
const stayAnswer = object({ content: listOrNone(stay), memberCode: withDefault(text, '') });

export type PatientData = ValueOf<typeof stay> & { memberCode: string };

async function loadStay(): Promise<PatientData | null> {
  const { content = [], memberCode = '' } = readAnswer(await stayService().getPatientData(), stayAnswer, 'stay') ?? {};
  return content[0] ? { ...content[0], memberCode } : null;
}

/** The stay in hospital that the member is in now; null when there is none. */
export function usePatientData() {
  const person = useAuth().selectedBeneficiary?.cdUsuarioC;
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: [QueryKeys.PATIENT_DATA_HOME, person],
    queryFn: loadStay,
    enabled: Boolean(person),
    staleTime: FIVE_MINUTES_IN_MS,
  });
  return {
    patientData: data,
    isFetching,
    /** For the first time; what is known stays while it is asked anew, and when that fails. */
    isLoading: isFetching && data === undefined,
    isError: isError && !isFetching && data === undefined,
    refetch,
  };
}
