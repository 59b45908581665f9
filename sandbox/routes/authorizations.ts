import { makePdf } from '../data/pdf';
import { citiesOf, plain, states } from '../data/places';
import { pageAddress } from '../frame/pages';
import { answer, area, digits, listed, needs, refuse, text, type MemberCall } from '../frame/route';
import {
  authorizationRequests,
  authorizations,
  dentalAuthorizations,
  dentalTrail,
  newRequest,
  requestDetails,
  requestLine,
  type AuthorizationRequest,
} from '../members/authorization-requests';

const path = '/v1/authorization-flow';

/** Those who may be suggested in Fortaleza; one works at two addresses. */
const providers = Array.from({ length: 30 }, (_, index) => ({
  cdPrestador: index < 2 ? 501 : 500 + index,
  nmPrestador:
    index < 2 ? 'CLINICA SÃO LUCAS' : `CLINICA ${['BOA VISTA', 'DO MAR', 'SANTA CLARA'][index % 3]} ${index}`,
  cdLocal: index === 2 ? null : String(10 + index),
  cdUF: 'CE',
  nmCidade: 'FORTALEZA',
  nmEndereco: index % 2 ? `AVENIDA SANTOS DUMONT, ${1000 + index}` : `RUA JOSÉ VILAR, ${200 + index}`,
}));

function paged<Item extends { dsSituacao?: string | null }>(all: Item[], { query }: MemberCall) {
  const { situacoes } = query;
  const found = all.filter(({ dsSituacao }) => !situacoes || situacoes === dsSituacao);
  const [page, size] = [Number(query.page) || 1, Number(query.size) || 10];
  return listed(found, () => ({
    items: found.slice((page - 1) * size, page * size),
    total: found.length,
    pages: Math.ceil(found.length / size),
  }));
}

/** A handler for one of the member's own requests, which the path or the body names. */
const ofRequest =
  (handle: (request: AuthorizationRequest, call: MemberCall) => unknown, isOpen = false) =>
  (call: MemberCall) => {
    const number = text(call.params.number ?? call.body.nuControle);
    const found = authorizationRequests(call.member).find((one) => String(one.number) === number);
    if (!found || (isOpen && found.status !== undefined)) return refuse(422, 'Solicitação não encontrada.');
    return handle(found, call);
  };

export default area({
  access: {
    [`GET ${path}/messageholidayEnabledOrDisabled`]: ({ account }) => ({
      mensagem: ['severalPlans', 'administratorInDefault'].includes(account.key)
        ? 'Solicitações são aceitas de segunda a sexta, das 8h às 18h.'
        : '',
    }),
    [`GET ${path}/states`]: () => ({ items: states.map(({ code, name }) => ({ cdUf: code, nmUf: name })) }),
    [`GET ${path}/nopagecities`]: ({ query }) => listed(citiesOf(query.uf ?? '').map((nmCidade) => ({ nmCidade }))),

    [`GET ${path}/providers`]: ({ query }) => {
      const [page, size, search] = [Number(query.page) || 1, Number(query.size) || 12, plain(query.search)];
      const found = providers.filter(
        (one) =>
          one.cdUF === query.cdUf &&
          plain(one.nmCidade) === plain(query.nmCidade) &&
          plain(`${one.nmPrestador} ${one.nmEndereco}`).includes(search),
      );
      return listed(found, () => ({
        content: found.slice((page - 1) * size, page * size),
        totalElements: found.length,
        timeStamp: new Date().toISOString(),
        notifications: [],
      }));
    },

    // A request is a draft until it is registered; each draft has a number of its own.
    [`POST ${path}/request`]: needs('nuFone dsEmail cdUf nmCidade', ({ member, body }) => {
      const contacts = {
        nuFone: digits(body.nuFone),
        dsEmail: text(body.dsEmail),
        cdUf: text(body.cdUf),
        nmCidade: text(body.nmCidade),
      };
      if (!contacts.cdUf || !contacts.nmCidade) return refuse(422, 'Informe o local.');
      const all = authorizationRequests(member);
      const number = Math.max(Number(member.person.code) * 100, ...all.map((one) => one.number)) + 1;
      all.unshift(newRequest(number, member, { contacts }));
      return { nuControle: number };
    }),
    [`PATCH ${path}/request/:number`]: ofRequest((request, { body }) => {
      request.notes = text(body.observacoes);
      return {};
    }, true),
    [`POST ${path}/providers`]: ofRequest((request, { body }) => {
      if (!Array.isArray(body.prestadores) || body.prestadores.length > 3) return refuse(422, 'Prestadores inválidos.');
      request.providers = body.prestadores;
      return answer(201, {});
    }, true),
    [`PATCH ${path}/request/:number/register`]: ofRequest((request) => {
      request.status = 'REGISTRADO';
      request.at = new Date();
      return {};
    }, true),

    [`POST ${path}/request/:number/file`]: ofRequest(async (request, { body }) => {
      const { arquivo } = body;
      if (!(arquivo instanceof File)) return answer(400, { detail: 'Falta: arquivo.' });
      const number = Math.max(request.lastFile ?? 0, ...request.files.map((file) => file.number)) + 1;
      request.lastFile = number;
      const bytes = new Uint8Array(await arquivo.arrayBuffer());
      request.files.push({ number, name: arquivo.name, bytes });
      return { nuArquivo: number, message: 'Arquivo recebido.' };
    }),
    [`DELETE ${path}/request/:number/file/:file`]: ofRequest((request, { params }) => {
      const place = request.files.findIndex((file) => String(file.number) === params.file);
      if (place < 0) return refuse(422, 'Arquivo não encontrado.');
      request.files.splice(place, 1);
      return {};
    }, true),
    [`POST ${path}/recover-file`]: ofRequest((request, { body }) => {
      const file = request.files.find((one) => String(one.number) === text(body.nuArquivo));
      if (!file) return refuse(422, 'Arquivo não encontrado.');
      return {
        arquivoBase64: Buffer.from(file.bytes).toString('base64'),
        extensaoArquivo: file.name.split('.').pop()?.toLowerCase(),
      };
    }),

    [`GET ${path}/requests`]: (call) =>
      paged(
        authorizationRequests(call.member)
          .filter(({ status }) => status !== undefined)
          .map(requestLine),
        call,
      ),
    [`GET ${path}/request/:number`]: ofRequest((request) => {
      request.newMessages = 0;
      return requestDetails(request);
    }),

    [`GET ${path}/authorizations`]: (call) => paged(authorizations(call.member), call),
    [`GET ${path}/request/guide/print`]: ({ member, query, headers }) => {
      const found = authorizations(member).some(
        (one) =>
          one.cdAutorizacaoSenha.replace('N', '') === query.cdSenha && String(one.cdPrestador) === query.cdPrestador,
      );
      return found ? { mensagem: pageAddress(headers.host, 'guia') } : refuse(422, 'Guia não encontrada.');
    },
    [`GET ${path}/rejected-requests/pdf`]: ({ member, query }) => {
      const found = authorizations(member).find(
        (one) => one.nuRegistro && String(one.nuRegistro) === query.nu_controle,
      );
      if (!found) return refuse(422, 'Carta não encontrada.');
      return makePdf('Termo de indeferimento', [member.person.name, found.nmProcedimento]);
    },

    'GET /v1/booking-flow/odonto/authorization-history': ({ member }) =>
      listed(dentalAuthorizations(member), (content) => ({ content })),
    'GET /v1/booking-flow/odonto/status-authorization/track': ({ member, query }) => {
      const found = dentalAuthorizations(member).find(
        (one) =>
          String(one.cdAutorizacao) === query.authorizationCode &&
          one.cdProcedimento === query.procedureCode &&
          String(one.nuChvProcedimento) === query.procedureKeyCode,
      );
      return found && { content: dentalTrail(found.dsStatusItemAutor) };
    },
    'GET /v1/booking-flow/odonto/denial-letter/pdf': ({ member, query }) => {
      const found = dentalAuthorizations(member).find(
        (one) =>
          one.cdRestricao &&
          [one.cdAutorizacao, one.nuItem, one.cdRestricao].join() ===
            [query.cdAutorizacao, query.nuItem, query.cdRestricao].join(),
      );
      if (!found) return refuse(422, 'Carta não encontrada.');
      return makePdf('Termo de indeferimento', [member.person.name, found.nmProcedimento]);
    },
  },
});
