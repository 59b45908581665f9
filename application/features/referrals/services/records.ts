import { code, integer, list, object, oneOf, optional, text, withDefault, type ValueOf } from '@/core/fields';

export const ReferalTypeEnum = { EXAM: 'EXAME', CIRURGY: 'CIRURGIA', CONSULT: 'CONSULTA' } as const;
export const ReferralOnGoingStatusEnum = { AUTHORIZED: 'LIBERADO', PENDING: 'PENDENTE' } as const;
export const ReferralHistoryStatusEnum = { CONCLUDED: 'CONCLUIDO', REJECTED: 'INDEFERIDO' } as const;

const shownText = withDefault(text, '');
const states = oneOf({ ...ReferralOnGoingStatusEnum, ...ReferralHistoryStatusEnum });

/** A procedure to which the member was referred. */
const referral = object({
  protocolo: withDefault(code, ''),
  status: withDefault(states, ''),
  /** The password of the authorization. The details of a referral are asked for by it. */
  cdSenha: withDefault(code, ''),
  tipoProcedimento: withDefault(oneOf(ReferalTypeEnum), ''),
  nomeProcedimento: shownText,
  dtSolicitacao: shownText,
  nomePrestador: shownText,
});
export type ReferralRecord = ValueOf<typeof referral>;

/** One page of referrals, and how many there are on all pages. */
export const referralsPage = object({ total: withDefault(integer, 0), encaminhamentos: list(referral) });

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

export const procedureDetails = object({
  senha: shownText,
  dataValidade: optional(text),
  procedimentos: withDefault(list(object({ codigoProcedimento: shownText, descricaoProcedimento: shownText })), []),
  telefones: withDefault(list(object({ numero: shownText })), []),
  prestador: withDefault(object({ nome: shownText, endereco: shownText }), { nome: '', endereco: '' }),
});
export type ProcedureDetailsResponse = ValueOf<typeof procedureDetails>;
