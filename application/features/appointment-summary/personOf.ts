import type { Beneficiary } from '@/core/database';
import { memberName } from '@/core/utils';

/** Whose appointment it is, as its summary tells it. */
export const personOf = (member?: Beneficiary) => ({
  nameBeneficiary: memberName(member),
  planBeneficiary: { name: member?.nmPlano, userCard: member?.cdUsuarioC },
});
