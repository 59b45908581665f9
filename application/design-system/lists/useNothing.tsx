import type { ReactElement } from 'react';

import { useWhose } from '@/core/session';
import { t } from '@/core/translations';
import { chooseBeneficiary } from '@/navigation/chooseBeneficiary';

import { Button } from '../foundation/Button';

interface Nothing {
  /** For whoever is alone on their one plan. */
  title: string;
  text: string;
  /** What the list would hold, as "protocolos neste período"; none where it is filtered, as that says nothing of anybody. */
  things?: string;
  /** The part of the text that is left to say under a title with the things. */
  hint?: string;
  /** The list is the same for everybody on the plan. */
  isOfPlan?: boolean;
}

/**
 * What stands where a list is empty. Another person of the family, or another plan, may have something in theirs: then it says
 * whose list this is, and `others` leads there.
 */
export function useNothing({ title, text, things, hint = text, isOfPlan = false }: Nothing) {
  const { name, isOnSeveralPlans, hasSeveralPlans } = useWhose();
  const isElsewhere = isOfPlan ? hasSeveralPlans : name !== undefined || isOnSeveralPlans;
  if (!things || !(isElsewhere || name)) return { title, text };

  const ofPerson = isOnSeveralPlans ? (name ? 'OF_PERSON_HERE' : 'OF_SELF_HERE') : 'OF_PERSON';
  const others: ReactElement | undefined = isElsewhere ? (
    <Button onPress={() => chooseBeneficiary(true)}>
      {t(isOfPlan ? 'NOTHING.OTHER_PLAN' : 'COMMON.ALTER_BENEFICIARY')}
    </Button>
  ) : undefined;
  return { title: t(`NOTHING.${isOfPlan ? 'OF_PLAN' : ofPerson}`, { name, things }), text: hint, others };
}
