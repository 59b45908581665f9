import { useOneAtATime } from '@/core/query';
import { person, useAuth } from '@/core/session';
import { HttpStatusCode } from '@/core/vocabulary';

import { createdIn } from '../../kit/createdProtocol';
import { useUnexpectedErrorModalReimbursement } from '../../kit/UnexpectedError';
import { modalityName } from '../modalities';
import { previewReimbursementService } from '../PreviewReimbursementService';
import { useFlowStore, type CaseForm, type EstimateState } from '../store';

const constantValuesPutIntegration = { OriginRequestCode: '9', preview: 'P', providerCode: '' };

/** The first time it creates the request, afterwards it changes the one that is there. */
function sendCase({ contacts, created }: EstimateState, form: CaseForm, contractCode?: string) {
  const service = previewReimbursementService();
  const { patientCode: patient, modalityCode, description } = form;
  const asked = {
    description,
    modality: modalityName[modalityCode],
    email: contacts?.email ?? '',
    phoneNumber: contacts?.phoneNumber ?? '',
    patientCode: patient?.value ?? '',
    modalityCode,
  };
  if (!created) return service.createPreviewRequest(asked);
  return service.editPreviewRequest({
    ...asked,
    protocol: created.protocol,
    requestCode: String(created.requestCode),
    protocolCode: String(created.protocolCode),
    request: created.request,
    patientName: patient?.name ?? '',
    ...constantValuesPutIntegration,
    userCode: asked.patientCode,
    emissionNote: description,
    contractCode,
  });
}

/**
 * Hands the case to the back end. After a failure it can be sent again: a request whose codes got lost is never completed,
 * so another one does no harm.
 */
export function useSaveCase(onSaved: () => void) {
  const store = useFlowStore();
  const { selectedBeneficiary } = useAuth();
  const showError = useUnexpectedErrorModalReimbursement();
  const { run, isBusy } = useOneAtATime();

  const save = async (form: CaseForm): Promise<void> => {
    const isSamePerson = person.hold();
    const before = store.getState();
    const answer = await run(() => sendCase(before, form, selectedBeneficiary?.nuContratoC));
    if (!answer || !isSamePerson()) return;
    const { statusCode, body } = answer;
    // A change is saved by its status alone; a new request needs its codes.
    const codes = statusCode === HttpStatusCode.ok ? (createdIn(body) ?? before.created) : undefined;
    if (!codes) return showError();
    const { patientCode, modalityCode, description } = form;
    store.setState({
      created: {
        ...codes,
        patientName: patientCode?.text ?? '',
        modality: modalityName[modalityCode],
        description,
      },
    });
    onSaved();
  };
  return { save, isSaving: isBusy };
}
