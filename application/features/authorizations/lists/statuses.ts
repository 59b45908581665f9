import type { TextKey } from '@/core/translations';
import type { ChipTheme, ThemeColor } from '@/design-system';

export const ALL = 'TODOS';

export interface Status {
  label: TextKey;
  chip: ChipTheme;
  border: ThemeColor;
}
export type Statuses = Partial<Record<string, Status>>;

const pending: Status = { label: 'AUTHORIZATION_AND_SOLICITATIONS.PENDING', chip: 'warning', border: 'ORANGE_40' };
const rejected: Status = { label: 'AUTHORIZATION_AND_SOLICITATIONS.REJECTED', chip: 'error', border: 'RED_DARK' };
const success = { chip: 'success', border: 'GREEN_DARK_SUCCESS_40' } as const;
const received = { chip: 'disabled', border: 'GRAY_200' } as const;

/** In the order in which the filters offer them, as in the tables below. */
export const historyStatuses: Statuses = {
  LIBERADO: { label: 'AUTHORIZATION_AND_SOLICITATIONS.RELEASED', ...success },
  PENDENTE: pending,
  INDEFERIDO: rejected,
};

export const inProgressStatuses: Statuses = {
  REGISTRADO: { label: 'AUTHORIZATION_AND_SOLICITATIONS.REGISTERED', ...received },
  'EM ANALISE': { ...pending, label: 'AUTHORIZATION_AND_SOLICITATIONS.UNDER_ANALYSIS' },
  PENDENTE: pending,
  CONCLUIDO: { label: 'COMMON.CONCLUDE', ...success },
};

export const dentalStatuses: Statuses = {
  CONCLUIDO: { label: 'AUTHORIZATION_AND_SOLICITATIONS.COMPLETED', ...success },
  'EM ANALISE DA AUDITORIA ODONTOLOGICA': {
    label: 'AUTHORIZATION_AND_SOLICITATIONS.UNDER_REVIEW',
    chip: 'primary',
    border: 'PRIMARY',
  },
  'ITENS PENDENTES': { ...pending, label: 'AUTHORIZATION_AND_SOLICITATIONS.PENDING_ITEMS' },
  CANCELADO: { ...rejected, label: 'AUTHORIZATION_AND_SOLICITATIONS.CANCELED' },
  INDEFERIDO: rejected,
};
/** Also stands for every status that the app doesn't know. No filter offers it. */
export const dentalReceived: Status = { label: 'AUTHORIZATION_AND_SOLICITATIONS.RECEIVED', ...received };
