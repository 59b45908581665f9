import { createFlow } from '@/design-system';
import type { RecoveryIdentity } from '@/features/password-operations';

import type { Beneficiary } from '../services/RegisterService';

/** What a flow on the way to a password has learnt from the member so far. */
export interface Known {
  startedAt: number;
  identity?: RecoveryIdentity;
  beneficiary?: Beneficiary;
  contacts?: { email: string; phone: string };
  cdPessoa?: string;
  /** The code that the back end accepted. */
  code?: string;
  /** From here the wait for another code counts. */
  codeSentAt?: number;
  /** Of a member who comes from the former app. */
  access?: { cdAcesso: string | number; usuario: string };
  password?: string;
}

// It ends where it began, at the login or in the profile: nothing in it is missed then.
const flow = createFlow<Known>(() => false);
export const { useKeep, useNeeded } = flow;

interface FlowProps {
  /** Route names with their screens; the first one begins. */
  steps: Parameters<typeof flow.Flow>[0]['steps'];
  known?: Partial<Known>;
}

export function Flow({ steps, known }: FlowProps) {
  return <flow.Flow steps={steps} known={() => ({ startedAt: Date.now(), ...known })} />;
}
