import { memberName } from '@/core/utils';

import { session } from './store';

/**
 * The chosen person's name, if there are others on the member's plans. For titles where a slip would write to the wrong
 * person, or call a doctor for them.
 */
export function nameInFamily(): string | undefined {
  const { selectedBeneficiary, everybody = [] } = session();
  const name = memberName(selectedBeneficiary);
  return everybody.some((one) => memberName(one) !== name) ? name : undefined;
}
