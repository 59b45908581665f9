import { object, optional, text } from '@/core/fields';
import { useIsWithoutRights } from '@/core/session';
import { t } from '@/core/translations';

import { reimbursementService } from '../kit/ReimbursementService';
import { useCatalogue } from '../kit/useCatalogue';

const person = object({ userCode: text, fullName: text, fullSocialName: optional(text) });

/** Whose estimate it can be: all that a `SelectButton` needs for it but its place in the form. */
export function usePatients() {
  const { isWithoutRight } = useIsWithoutRights();
  const list = useCatalogue({
    name: 'beneficiaries',
    about: 'estimates',
    isQuiet: true,
    item: person,
    ask: ({ search, page }) => reimbursementService().getBeneficiaries({ search, page }),
    choiceOf: ({ userCode, fullName, fullSocialName }) => ({ text: fullSocialName || fullName, value: userCode }),
  });
  return {
    ...list,
    placeholder: t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.PATIENT_SELECT'),
    alertText: isWithoutRight ? t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.NO_RIGHT_ALERT') : undefined,
    iconDefaultListItem: 'person-filled' as const,
  };
}
