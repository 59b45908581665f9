import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { RegisterEvent } from '@/core/reporting';

import { RequestReimbursementTaggingEnum } from '../kit/events';
import { currentReceipt, protocolOf, useRequestOperations, type RequestState } from './store';

/** As the reports count the steps. */
export const RequestReimbursementStepsTaggingEnum = {
  BENEFICIARY_DATA: 1,
  SELECT_SERVICE: 2,
  FORM_REFUND: 3,
  ATTACHMENTS: 4,
  REVIEW: 5,
} as const;

const providerTypes = { F: 'pessoa-fisica', J: 'pessoa-juridica' };

/** What is told of a request at each step; what is not known yet stays away. */
export function formatStepTaggingPayload(step: number, request: RequestState) {
  const { providerRecord, patient, invoice } = currentReceipt(request).entries;
  const known = {
    service_type: request.service?.modality,
    specialty: patient.specialty?.value.description,
    provider_type: providerRecord && providerTypes[providerRecord.professionalType],
    state: invoice.invoiceIssueState?.text,
    city: invoice.invoiceIssueCity?.text,
    protocol_number: protocolOf(request)?.protocol,
  };
  return {
    etapa_atual: step,
    first_visit: !request.viewed.includes(step),
    ...Object.fromEntries(Object.entries(known).filter(([, value]) => value)),
  };
}

/** Reports a step each time the member comes to it. */
export function useStepEvent(step: number) {
  const { now, markViewed } = useRequestOperations();
  useFocusEffect(
    useCallback(() => {
      void RegisterEvent(RequestReimbursementTaggingEnum.CURRENT_STEP, formatStepTaggingPayload(step, now())).then(() =>
        markViewed(step),
      );
    }, [step, now, markViewed]),
  );
}
