import { object, optional, text } from '@/core/fields';

import { reimbursementService } from '../kit/ReimbursementService';
import { useCatalogue } from '../kit/useCatalogue';

const person = object({ userCode: text, fullName: text, fullSocialName: optional(text) });

/** Whose estimate it can be, for a `SelectButton`. */
export const usePatients = () =>
  useCatalogue({
    name: 'beneficiaries',
    about: 'estimates',
    isQuiet: true,
    item: person,
    ask: ({ search, page }) => reimbursementService().getBeneficiaries({ search, page }),
    choiceOf: ({ userCode, fullName, fullSocialName }) => ({ text: fullSocialName || fullName, value: userCode }),
  });
