import {
  code,
  day,
  integer,
  list,
  object,
  oneOf,
  optional,
  text,
  withDefault,
  type Field,
  type ValueOf,
} from '@/core/fields';

const shownText = withDefault(text, '');

/** What may have become of a request, an authorization or a dental item. */
const states = oneOf({
  REGISTERED: 'REGISTRADO',
  IN_ANALYSIS: 'EM ANALISE',
  IN_AUDIT: 'EM ANALISE DA AUDITORIA ODONTOLOGICA',
  PENDING: 'PENDENTE',
  PENDING_ITEMS: 'ITENS PENDENTES',
  RELEASED: 'LIBERADO',
  CONCLUDED: 'CONCLUIDO',
  REJECTED: 'INDEFERIDO',
  CANCELED: 'CANCELADO',
});

const pageOf = <Item>(item: Field<Item>) =>
  object({ items: list(item), total: withDefault(integer, 0), pages: withDefault(integer, 0) });

/** A request that is still being handled. */
export const requestRecord = object({
  nuControle: code,
  nuProtocolo: shownText,
  dtAutorizacao: optional(text),
  dsSituacao: optional(states),
  qtdNovasMsgs: withDefault(integer, 0),
});
export type RequestRecord = ValueOf<typeof requestRecord>;
export const requestPage = pageOf(requestRecord);

/** An authorization that was given, refused, or waits for papers. */
export const authorizationRecord = object({
  cdProcedimento: shownText,
  nmProcedimento: shownText,
  dsSituacao: optional(states),
  dtAutorizacao: optional(text),
  dtValidade: optional(day),
  nuProtocolo: shownText,
  nmPrestador: shownText,
  cdSenha: shownText,
  cdAutorizacaoSenha: shownText,
  cdPrestador: optional(code),
  nuRegistro: optional(code),
  /** The newest first. */
  trilhaStatus: withDefault(list(object({ dsTrilha: shownText, dtRegistro: optional(text) })), []),
});
export type AuthorizationHistoryRecord = ValueOf<typeof authorizationRecord>;
export const authorizationPage = pageOf(authorizationRecord);

/** An item of a dental authorization. Its dates come ready to be shown. */
export const dentalRecord = object({
  cdAutorizacao: code,
  nuItem: optional(code),
  cdRestricao: optional(code),
  cdProcedimento: withDefault(code, ''),
  nuChvProcedimento: withDefault(code, ''),
  nmProcedimento: shownText,
  dsStatusItemAutor: withDefault(states, ''),
  nuProtocolo: shownText,
  protocolo: shownText,
  nmPrestador: shownText,
  dtSolicitacaoAutorizacao: shownText,
  dtValidadeAutorizacao: shownText,
});
export type AuthorizationHistoryOdontoRecord = ValueOf<typeof dentalRecord>;

export const dentalTrail = object({
  content: list(object({ statusAuthorization: shownText, statusAuthorizationDate: shownText })),
});

/** All that is known of one request. Days are printed as written. */
export const requestDetails = object({
  nuControle: withDefault(code, ''),
  nuProtocolo: shownText,
  dsSituacao: optional(states),
  cdSenha: shownText,
  dtAutorizacao: optional(day),
  dtValidade: optional(day),
  procedimento: optional(object({ nmProcedimento: shownText })),
  nmPrestador: shownText,
  endereco: shownText,
  nuFone: shownText,
  mensagens: withDefault(list(object({ dsMensagem: shownText, dtMensagem: shownText })), []),
  listaArquivos: withDefault(list(object({ nmArquivo: shownText, nuArquivo: code, dtUpload: shownText })), []),
});
export type AuthorizationRequestDetailsRecord = ValueOf<typeof requestDetails>;

/** The number by which the back end knows a new draft or file from then on. */
export const draftAnswer = object({ nuControle: code });
const uploadAnswer = object({ nuArquivo: optional(code) });
export function codeIn(upload: unknown) {
  try {
    return uploadAnswer.read(upload, 'upload').nuArquivo;
  } catch {
    return undefined;
  }
}

/** A provider who may be suggested, at one address. It is sent back as it came: no field may be missing. */
const provider = object({
  cdPrestador: code,
  nmPrestador: shownText,
  cdLocal: withDefault<string | null>(text, null),
  cdUF: shownText,
  nmCidade: shownText,
  nmEndereco: shownText,
});
export type SolicitationProvider = ValueOf<typeof provider>;
export const providersPage = object({ content: list(provider), totalElements: withDefault(integer, 0) });

export const fileContent = object({ arquivoBase64: text, extensaoArquivo: shownText });
