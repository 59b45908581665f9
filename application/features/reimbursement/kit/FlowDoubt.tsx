import { createContext, useContext, useState, type ReactNode } from 'react';

/** Set if the protocol may be finished although no good answer came. Says what the member has read about that. */
type Doubt = 'failed' | 'unconfirmed';

const DoubtContext = createContext<readonly [Doubt | undefined, (doubt?: Doubt) => void]>([undefined, () => undefined]);

/** Stands around a flow, because a doubt outlives the step in which it arose: the member may go back and change something. */
export function FlowDoubt({ children }: { children: ReactNode }) {
  const value = useState<Doubt>();
  return <DoubtContext value={value}>{children}</DoubtContext>;
}

export const useFlowDoubt = () => useContext(DoubtContext);
