import { useQuery } from '@tanstack/react-query';

import { object, optional, text } from '@/core/fields';
import { ToldFailure, usePagedList } from '@/core/query';
import { holderOf, useAuth } from '@/core/session';
import { aside } from '@/core/utils';
import { BeneficiaryTypesEnum } from '@/core/vocabulary';
import { holdPlace } from '@/navigation/place';

import { readPage } from '../kit/readPage';
import { reimbursementService } from '../kit/ReimbursementService';
import { useUnexpectedErrorModalReimbursement } from '../kit/UnexpectedError';
import type { Consultation, ConsultSearchParams } from './consultation';

const DEFAULT_LIMIT = 20;
const someone = object({ userCode: text, beneficiaryType: optional(text) });

/** The card of the dependant who asks; a holder has none, and sees the whole contract. */
export function usePatientCode() {
  const { selectedBeneficiary } = useAuth();
  return selectedBeneficiary?.tipoUsuarioC === BeneficiaryTypesEnum.DEPENDENT
    ? selectedBeneficiary.cdUsuarioC
    : undefined;
}

/** The holder's card. A dependant who signed in with a card of their own may not know it: then the back end is asked. */
function useHolderCode() {
  const { selectedBeneficiary, beneficiaries } = useAuth();
  const known = (holderOf([selectedBeneficiary]) ?? holderOf(beneficiaries))?.cdUsuarioC;
  const { data } = useQuery({
    queryKey: ['beneficiaries-consult', selectedBeneficiary?.cdUsuarioC],
    enabled: !known,
    // If nobody can tell now, the next search asks anew.
    gcTime: 0,
    queryFn: async () => {
      const asked = reimbursementService().getBeneficiaries();
      const page = await aside(asked.then((answer) => readPage(answer, 'beneficiaries', someone, [])));
      return page?.items.find(({ beneficiaryType }) => beneficiaryType === BeneficiaryTypesEnum.HOLDER)?.userCode ?? '';
    },
  });
  return known ?? data;
}

const NONE = [204, 400, 422];

/** What was found, page by page. */
export function useResults<Item>(consultation: Consultation<Item>, search: ConsultSearchParams) {
  const { selectedBeneficiary } = useAuth();
  const showError = useUnexpectedErrorModalReimbursement();
  const patientCode = usePatientCode();
  const userCode = useHolderCode();
  return usePagedList({
    queryKey: [consultation.list, selectedBeneficiary?.cdUsuarioC, search],
    enabled: userCode !== undefined,
    // Each search looks anew.
    gcTime: 0,
    loadPage: async (page) => {
      const question = { ...search, userCode: userCode ?? '', patientCode, limit: DEFAULT_LIMIT, page };
      const isHere = holdPlace();
      const answer = await consultation.ask(question);
      const hasFailed = ![200, ...NONE].includes(answer.statusCode);
      // Further pages have another try under the list.
      if (hasFailed && consultation.hasDialog && page === 1) {
        throw new ToldFailure(`${consultation.list}: ${answer.statusCode}`, () => {
          if (isHere()) showError();
        });
      }
      return readPage(answer, consultation.list, consultation.item, NONE);
    },
  });
}
