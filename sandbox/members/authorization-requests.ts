// What members asked an authorization for, and what was authorized.
import { clinics, streetOf } from '../data/clinics';
import { makePdf } from '../data/pdf';
import { brazilianDay, brazilianTime, inDays, isoTime } from '../frame/dates';
import { readPicture } from '../frame/pages';
import { kept } from '../frame/route';
import type { Member } from './types';

/**
 * The bytes stay here: the details of a request list only a file's number, name and upload time.
 */
export interface StoredFile {
  number: number;
  name: string;
  bytes: Uint8Array;
  /** Nothing for a file that has just come. */
  at?: Date;
}

export interface AuthorizationRequest {
  number: number;
  /** Nothing while it is a draft: no list shows it. */
  status?: string | null;
  /**
   * Shown as the day of the authorization, by way of withoutZone.
   */
  at: Date;
  password?: string;
  validUntil?: Date;
  procedure?: string;
  /**
   * Held apart from the messages and not counted from them: request 5001 has three messages, of
   * which two are new.
   */
  newMessages: number;
  /**
   * Pairs of text and time. The details send them in the order in which they stand here, so a new
   * one belongs at the front to keep the newest first.
   */
  messages: [string, Date][];
  files: StoredFile[];
  /** The highest number that a file ever had: none gets it again. */
  lastFile?: number;
  /** What the member said: contacts and place, the notes, the providers whom he prefers. */
  contacts: { nuFone: string; dsEmail: string; cdUf: string; nmCidade: string };
  notes: string;
  providers: unknown[];
}

/** Days and hours of these records come without a zone. */
export const withoutZone = (date: Date) => isoTime(date).slice(0, 19);
/** Messages are stamped in UTC. */
const inUtc = (date: Date) => date.toISOString().slice(0, 19);

/**
 * Derived from the number and never stored: request 5001 has the protocol 31005001.
 */
export const protocolOf = ({ number }: AuthorizationRequest) => `3100${number}`;

/**
 * Without a status in the last argument the request starts as a draft. That argument is spread
 * last, so it replaces any default, even with an explicit undefined. The arrays are made anew on
 * each call, so no two requests share a list by default.
 */
export const newRequest = (
  number: number,
  { person }: Member,
  more: Partial<AuthorizationRequest> = {},
): AuthorizationRequest => ({
  number,
  at: new Date(),
  newMessages: 0,
  messages: [],
  files: [],
  contacts: { nuFone: person.phone, dsEmail: person.email, cdUf: 'CE', nmCidade: 'FORTALEZA' },
  notes: '',
  providers: [],
  ...more,
});

/** Their companies stand before a new request. What they have already stays in reach. */
const mayNotAsk = ['companyPassword', 'companyBlocksBooking'];

/** Newest first. Numbers are given out from what is there. */
export const authorizationRequests = kept((member: Member): AuthorizationRequest[] => {
  const { account, holder } = member;
  // Days count backwards: 2 means two days ago at 14:30. A value in the last argument wins over
  // the status and the time set here.
  const request = (number: number, status: string | null, days: number, more?: Partial<AuthorizationRequest>) =>
    newRequest(number, member, { status, at: inDays(-days, { hour: 14, minute: 30 }), ...more });
  // Only a family member who is not the holder has a request. The holder falls through to the
  // empty list below.
  if (account.key === 'family' && !holder) return [request(5101, 'EM ANALISE', 2)];
  if (mayNotAsk.includes(account.key)) return [request(5201, 'REGISTRADO', 3)];
  if (account.key !== 'everyday') return [];
  // Numbers rise as the dates go back, which keeps the newest first: 5001 is from yesterday, and
  // the last six run from 5007, ten days ago, to 5012, fifteen days ago. Request 5006 has a null
  // status, which its line passes on as null.
  return [
    request(5001, 'PENDENTE', 1, {
      newMessages: 2,
      messages: [
        ['Envie também o laudo do exame anterior.', inDays(0, { hour: 0, minute: 10 })],
        ['O pedido médico está sem data. Anexe um novo.', inDays(-1, { hour: 22, minute: 30 })],
        ['Recebemos sua solicitação.', inDays(-1, { hour: 14, minute: 31 })],
      ],
      files: [
        { number: 1, name: 'pedido-medico.pdf', bytes: makePdf('Pedido médico', [member.person.name]), at: inDays(-1) },
        { number: 2, name: 'foto.png', bytes: readPicture('artigo-costas.png') ?? new Uint8Array(), at: inDays(-1) },
      ],
    }),
    request(5002, 'REGISTRADO', 2),
    request(5003, 'EM ANALISE', 3),
    request(5004, 'CONCLUIDO', 6, {
      password: '77001122',
      validUntil: inDays(24),
      procedure: 'ULTRASSONOGRAFIA DE ABDOMEN TOTAL',
    }),
    request(5005, 'CONCLUIDO', 8, { password: '' }),
    request(5006, null, 9),
    ...Array.from({ length: 6 }, (_, index) => request(5007 + index, 'PENDENTE', 10 + index)),
  ];
});

/**
 * The short form for lists. The details begin with the same fields, so a change here shows in
 * both.
 */
export const requestLine = (request: AuthorizationRequest) => ({
  nuControle: request.number,
  nuProtocolo: protocolOf(request),
  dtAutorizacao: withoutZone(request.at),
  dsSituacao: request.status,
  qtdNovasMsgs: request.newMessages,
});

/**
 * Missing values take different forms: password, validity and procedure become null, a file
 * without a time gets an empty dtUpload, and the provider's fields are left out altogether unless
 * there is a procedure. That provider is always the laboratory, whatever providers the member
 * named.
 */
export function requestDetails(request: AuthorizationRequest) {
  const { laboratory } = clinics;
  return {
    ...requestLine(request),
    cdSenha: request.password ?? null,
    dtValidade: request.validUntil ? withoutZone(request.validUntil) : null,
    procedimento: request.procedure ? { nmProcedimento: request.procedure } : null,
    ...(request.procedure && {
      nmPrestador: laboratory.name,
      endereco: `${streetOf(laboratory)}, ${laboratory.number} - ${laboratory.city}`,
      nuFone: laboratory.phones[0],
    }),
    mensagens: request.messages.map(([dsMensagem, at]) => ({ dsMensagem, dtMensagem: inUtc(at) })),
    listaArquivos: request.files.map(({ number, name, at }) => ({
      nmArquivo: name,
      nuArquivo: number,
      dtUpload: at ? withoutZone(at) : '',
      nuControle: request.number,
    })),
  };
}

/** Authorizations as they are listed, newest first. */
export const authorizations = kept(({ account }: Member) => {
  // The place drives the derived values. Place 1 gives procedure 40901101, asked for 7 days ago at
  // 9:00, valid for another 25 days, protocol 3201001 and password 88123456. Each further place
  // lies three days earlier and ends one day sooner. The extra fields are spread last and typed as
  // a bare object, so the compiler does not catch a misspelt name.
  const record = (place: number, dsSituacao: string | null, more = {}) => ({
    cdProcedimento: String(40901100 + place),
    nmProcedimento: 'CONSULTA EM CONSULTORIO',
    dsSituacao,
    dtAutorizacao: withoutZone(inDays(-4 - place * 3, { hour: 9 })),
    dtValidade: withoutZone(inDays(26 - place)) as string | null,
    nuProtocolo: `320${1000 + place}`,
    nmPrestador: clinics.hospital.name as string | null,
    cdSenha: String(88123455 + place),
    cdAutorizacaoSenha: `N88N${122 + place}`,
    cdPrestador: 501,
    nuRegistro: 0,
    trilhaStatus: [] as { dsTrilha: string; dtRegistro: string }[],
    ...more,
  });
  // Place 30 lies outside the range of the long list below: asked for 94 days ago, with a validity
  // that ended 4 days ago.
  if (mayNotAsk.includes(account.key)) return [record(30, 'LIBERADO')];
  if (account.key !== 'everyday') return [];
  // Places must rise down the list to keep the newest first. The last sixteen take 8 to 23, which
  // makes 23 in all; place 23 was asked for 73 days ago and is still valid for 3 days.
  return [
    record(1, 'LIBERADO', {
      nmProcedimento: 'ULTRASSONOGRAFIA ABDOMINAL',
      trilhaStatus: [
        { dsTrilha: 'EM AUDITORIA MEDICA', dtRegistro: withoutZone(inDays(-7, { hour: 14, minute: 30 })) },
        { dsTrilha: 'ENVIADO PARA JUNTA MEDICA', dtRegistro: withoutZone(inDays(-9, { hour: 10 })) },
      ],
    }),
    record(2, 'LIBERADO', { dtValidade: null, nmPrestador: null }),
    record(3, 'PENDENTE', { nmProcedimento: 'RESSONANCIA DO JOELHO' }),
    record(4, 'INDEFERIDO', { nmProcedimento: 'RINOPLASTIA', nuRegistro: 7001 }),
    record(5, 'INDEFERIDO'),
    record(6, null),
    record(7, 'CANCELADO'),
    ...Array.from({ length: 16 }, (_, index) => record(8 + index, 'LIBERADO')),
  ];
});

/** Dental ones: an authorization may hold several items. */
export const dentalAuthorizations = kept(({ account }: Member) => {
  if (account.key !== 'everyday' && account.key !== 'dentalOnly') return [];
  // Both numbers together identify an item. Item 1 of 3001 gets the key 30011, and its dates come
  // from the authorization's number: asked for 2990 - 3001, so 11 days ago, and valid for another
  // 49 days. Procedure codes are sums and can coincide: item 2 of 3001 and item 1 of 3002 both get
  // 81003003, so tell items apart by the key, which holds while item numbers stay below 10.
  const item = (
    cdAutorizacao: number,
    nuItem: number,
    dsStatusItemAutor: string,
    nmProcedimento: string,
    more = {},
  ) => ({
    cdAutorizacao,
    nuItem,
    cdRestricao: null,
    cdProcedimento: String(81000000 + cdAutorizacao + nuItem),
    nuChvProcedimento: cdAutorizacao * 10 + nuItem,
    nmProcedimento,
    dsStatusItemAutor,
    nuProtocolo: `33${cdAutorizacao}`,
    nmPrestador: 'RUI BASTOS',
    dtSolicitacaoAutorizacao: brazilianDay(inDays(2990 - cdAutorizacao)),
    dtValidadeAutorizacao: brazilianDay(inDays(3050 - cdAutorizacao)),
    ...more,
  });
  // Both items of 3001 belong to one authorization, yet the second carries the protocol 333001
  // under protocolo and leaves nuProtocolo empty, so a reader has to cope with either field.
  return [
    item(3001, 1, 'CONCLUIDO', 'EXTRACAO DE DENTE DE LEITE'),
    item(3001, 2, 'CONCLUIDO', 'RADIOGRAFIA PERIAPICAL', { nuProtocolo: '', protocolo: '333001', nmPrestador: '' }),
    item(3002, 1, 'EM ANALISE DA AUDITORIA ODONTOLOGICA', 'TRATAMENTO DE CANAL'),
    item(3003, 1, 'ITENS PENDENTES', 'COROA PROVISORIA', { dtValidadeAutorizacao: '' }),
    item(3004, 1, 'RECEBIDO', 'APLICACAO DE FLUOR'),
    item(3005, 1, 'INDEFERIDO', 'CLAREAMENTO DENTAL', { cdRestricao: 12 }),
    item(3006, 1, 'CANCELADO', 'RESTAURACAO EM RESINA'),
    item(3007, 1, 'EM DIGITACAO', 'LIMPEZA DOS DENTES'),
  ];
});

/** What happened to a dental item, newest first, in words for the member. */
export const dentalTrail = (status: string) => [
  {
    statusAuthorization: status.charAt(0) + status.slice(1).toLowerCase(),
    statusAuthorizationDate: brazilianTime(inDays(-1, { hour: 23, minute: 30 })),
  },
  { statusAuthorization: 'Recebido', statusAuthorizationDate: brazilianTime(inDays(-5, { hour: 9 })) },
];
