import { createFlow } from '@/design-system';
import type { RecoveryIdentity } from '@/features/password-operations';

import type { Beneficiary } from '../services/RegisterService';

/** What a flow that ends with a password knows about the member so far. */
export interface Known {
  startedAt: number;
  identity?: RecoveryIdentity;
  beneficiary?: Beneficiary;
  contacts?: { email: string; phone: string };
  cdPessoa?: string;
  /** The code that the back end has accepted. */
  code?: string;
  /** The time at which a code was sent. The member can ask for another one some time after it. */
  codeSentAt?: number;
  /** For members who come from the former app. */
  access?: { cdAcesso: string | number; usuario: string };
  password?: string;
}

const flow = createFlow<Known>();
export const { useKeep, useNeeded } = flow;

interface FlowProps {
  /** For each route name its screen. The first one opens first. */
  steps: Parameters<typeof flow.Flow>[0]['steps'];
  known?: Partial<Known>;
}

export function Flow({ steps, known }: FlowProps) {
  return <flow.Flow steps={steps} known={() => ({ startedAt: Date.now(), ...known })} />;
}
