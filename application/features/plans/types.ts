import type { Plan } from '@/core/database';

/** A plan as the back end lists it: it tells more than the database keeps. */
export interface ListedPlan extends Plan {
  nmSocialUsuario?: string;
  statusBeneficiarioLogado?: string;
  dataCancelamento?: string;
}
