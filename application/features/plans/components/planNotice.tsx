import { endedOn } from '@/core/session';
import { CanceledWarning } from '@/design-system';

import type { ListedPlan } from '../types';
import { SuspendedWarning } from './SuspendedWarning';

/** What a member must know about a plan: that it was cancelled, or else that it is suspended. */
export function planNotice(plan?: ListedPlan) {
  const cancellationDate = endedOn(plan?.dtCancelamento || plan?.dataCancelamento);
  if (cancellationDate) return <CanceledWarning cancellationDate={cancellationDate} />;
  return plan?.acessoSuspenso ? <SuspendedWarning /> : null;
}
