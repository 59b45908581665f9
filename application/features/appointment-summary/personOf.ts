import type { Beneficiary } from '@/core/database';
import { ConvertTitleCase } from '@/core/utils';

/** Whose appointment it is, as its summary tells it. */
export const personOf = (member?: Beneficiary) => ({
  nameBeneficiary: ConvertTitleCase(member?.nmSocialUsuarioC || member?.nmUsuarioC),
  planBeneficiary: { name: member?.nmPlano, userCard: member?.cdUsuarioC },
});
