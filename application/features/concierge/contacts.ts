import { CONCIERGE_DESKS } from '@/core/brand';

/** The plan lines with a desk of their own, as their plans' names say them. The first that fits counts. */
export const ConciergePlanKey = { ZMT: 'ZMT', VELMIRIA: 'VELMIRIA' } as const;
export type ConciergePlanKey = (typeof ConciergePlanKey)[keyof typeof ConciergePlanKey];

export interface ConciergeContact {
  hours: string;
  email: string;
  phone: string;
  /** The operator's call centre. */
  central: string;
  whatsapp: string;
}

export const ConciergeContactsByPlan: Record<ConciergePlanKey, ConciergeContact> = {
  ZMT: { hours: 'Central de atendimento 24h', ...CONCIERGE_DESKS.ZMT },
  VELMIRIA: {
    hours: 'Segunda a sexta-feira (exceto feriados), das 8h às 18h',
    ...CONCIERGE_DESKS.VELMIRIA,
  },
};
