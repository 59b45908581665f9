export const ReferalTypeEnum = { EXAM: 'EXAME', CIRURGY: 'CIRURGIA', CONSULT: 'CONSULTA' } as const;
export const ReferralOnGoingStatusEnum = { AUTHORIZED: 'LIBERADO', PENDING: 'PENDENTE' } as const;
export const ReferralHistoryStatusEnum = { CONCLUDED: 'CONCLUIDO', REJECTED: 'INDEFERIDO' } as const;

/** A procedure to which the member was referred. */
export interface ReferralRecord {
  protocolo: string | number;
  status: string;
  /** Of its authorization's password: the key of its details. */
  cdSenha: string | number;
  tipoProcedimento: string;
  nomeProcedimento: string;
  dtSolicitacao: string;
  nomePrestador?: string;
}

/** One page of referrals. */
export interface ReferralsResponse {
  /** How many there are on all pages. */
  total: number;
  page: number;
  limit: number;
  encaminhamentos: ReferralRecord[];
}

export interface ReferralsQueryParams {
  /** "yyyy-MM-dd", as `dtFim`. */
  dtInicio: string;
  dtFim: string;
  limit?: number;
  tipoProcedimento?: string;
  /** One or several, with commas. */
  status?: string;
  /** Counted from 1. */
  page?: number;
  nomeProcedimento?: string;
}

export interface ProcedureDetailsResponse {
  senha: string;
  dataValidade: string;
  procedimentos: { codigoProcedimento: string | number; descricaoProcedimento: string }[];
  telefones: { numero: string }[];
  prestador: { nome: string; endereco: string };
}
