import { createContext, useContext, useState, type ReactNode } from 'react';

const DoubtContext = createContext<readonly [boolean, (mayBeFinished: boolean) => void]>([false, () => undefined]);

/** Stands around a flow, because a doubt outlives the step in which it arose: the member may go back and change something. */
export function FlowDoubt({ children }: { children: ReactNode }) {
  return <DoubtContext value={useState(false)}>{children}</DoubtContext>;
}

/** Whether the protocol may be finished although no good answer came. */
export const useFlowDoubt = () => useContext(DoubtContext);
