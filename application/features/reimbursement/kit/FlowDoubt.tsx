import { createContext, useContext, useState, type ReactNode } from 'react';

import { t } from '@/core/translations';
import { useDoubt } from '@/navigation/unsaved';

/** What may have been done although no good answer came. With `FAILED` the member has only read that it failed. */
export type Doubt = 'FAILED' | 'REQUEST_SENT' | 'ESTIMATE_SENT' | 'ESTIMATE_MADE';

const DoubtContext = createContext<readonly [Doubt | undefined, (doubt?: Doubt) => void]>([undefined, () => undefined]);

/**
 * Stands around a flow, because a doubt outlives the step in which it arose: the member may go back and change
 * something. Whoever leaves the flow reads what may have been done.
 */
export function FlowDoubt({ children }: { children: ReactNode }) {
  const value = useState<Doubt>();
  const [doubt] = value;
  useDoubt(doubt && doubt !== 'FAILED' && t(`REIMBURSEMENT.UNCONFIRMED.LEAVING.${doubt}`));
  return <DoubtContext value={value}>{children}</DoubtContext>;
}

export const useFlowDoubt = () => useContext(DoubtContext);
