import { useState, type ReactNode } from 'react';

import { useIsWithoutRights } from '@/core/session';
import { t } from '@/core/translations';
import { FeedbackRequestError, Loading } from '@/design-system';

import { listedPerson, nameAmong, nameOf } from '../kit/people';
import { reimbursementService } from '../kit/ReimbursementService';
import { useCatalogue } from '../kit/useCatalogue';

/** Whose estimate it can be. The list is asked for as the step opens, and `Patients` stands around its form. */
export function usePatients() {
  const { isWithoutRight } = useIsWithoutRights();
  const list = useCatalogue({
    name: 'beneficiaries',
    about: 'estimates',
    isQuiet: true,
    isEager: true,
    item: listedPerson,
    ask: ({ search, page }) => reimbursementService().getBeneficiaries({ search, page }),
    choiceOf: (one, all) => ({ text: nameAmong(all, one), value: one.userCode, name: nameOf(one) }),
  });

  const hasFailed = list.requestError && !list.loading && list.listData.length === 0;
  // A search inside the picker doesn't close it.
  const [wasThere, setWasThere] = useState(false);
  const isThere = !hasFailed && (wasThere || list.listData.length > 0);
  if (isThere !== wasThere) setWasThere(isThere);
  return {
    isThere,
    hasFailed,
    retry: () => {
      list.onOpen();
      list.onRetry();
    },
    /** All that a `SelectButton` needs for it but its place in the form. */
    picker: {
      ...list,
      placeholder: t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.PATIENT_SELECT'),
      alertText: isWithoutRight ? t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.NO_RIGHT_ALERT') : undefined,
      iconDefaultListItem: 'person-filled' as const,
    },
  };
}

interface Props {
  of: ReturnType<typeof usePatients>;
  /** The form for which they are needed. */
  children: ReactNode;
}

export function Patients({ of: { isThere, hasFailed, retry }, children }: Props) {
  if (hasFailed) return <FeedbackRequestError onRetry={retry} />;
  return isThere ? children : <Loading text={t('COMMON.LOADING')} />;
}
