import { getRealm } from '@/core/database';
import { session } from '@/core/session';

import { findStoredCard } from './rules/storedCards';

/** The company that the selected beneficiary's plan belongs to, as their stored card names it. */
export async function companyOnCard(): Promise<string | null> {
  const stored = (await getRealm()).objects('userCardOffline');
  return findStoredCard(stored, session().selectedBeneficiary)?.nomeEmpresa ?? null;
}
