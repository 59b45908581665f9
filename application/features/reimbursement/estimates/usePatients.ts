import { useIsWithoutRights } from '@/core/session';
import { t } from '@/core/translations';

import { listedPerson, nameAmong, nameOf } from '../kit/people';
import { reimbursementService } from '../kit/ReimbursementService';
import { useCatalogue } from '../kit/useCatalogue';

/** Whose estimate it can be: all that a `SelectButton` needs for it but its place in the form. */
export function usePatients() {
  const { isWithoutRight } = useIsWithoutRights();
  const list = useCatalogue({
    name: 'beneficiaries',
    about: 'estimates',
    isQuiet: true,
    item: listedPerson,
    ask: ({ search, page }) => reimbursementService().getBeneficiaries({ search, page }),
    choiceOf: (one, all) => ({ text: nameAmong(all, one), value: one.userCode, name: nameOf(one) }),
  });
  return {
    ...list,
    placeholder: t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.PATIENT_SELECT'),
    alertText: isWithoutRight ? t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.NO_RIGHT_ALERT') : undefined,
    iconDefaultListItem: 'person-filled' as const,
  };
}
