import type { IncomingMessage, ServerResponse } from 'node:http';

import { control } from './control';
import { byCardNumber, byPersonCode } from './identify';
import { Answer, answer, type Call, type Kind, type LoginCall, type MemberCall } from './route';
import type { Found, Router } from './router';
import { Sessions, type ForcedAnswer, type State } from './state';
import { readToken, type TokenKind } from './tokens';

const largestBody = 30 * 1024 * 1024;
const mostRequestsKept = 3000;
const tokenOf: Record<Kind, TokenKind | undefined> = {
  open: undefined,
  none: undefined,
  login: 'login',
  access: 'access',
  firstAccess: 'firstAccess',
};
const unauthorized = answer(401, { statusCode: 401, message: 'Unauthorized. Access token is missing or invalid.' });

export function createHandler(router: Router) {
  const sessions = new Sessions();

  return (request: IncomingMessage, response: ServerResponse, next?: () => void) => {
    respond(request, response, next).catch((error: unknown) => {
      console.error(`${request.method} ${request.url?.split('?')[0]} failed:`, error);
      if (!response.headersSent) send(response, answer(500, { detail: 'Erro interno do servidor' }));
    });
  };

  async function respond(request: IncomingMessage, response: ServerResponse, next?: () => void) {
    const [address = '/', search = ''] = (request.url ?? '/').split('?');
    const path = address.replace(/\/+/g, '/').replace(/(.)\/$/, '$1');
    const method = request.method ?? 'GET';

    allowOtherOrigins(request, response);
    if (method === 'OPTIONS') return send(response, answer(204));

    const state = sessionOf(request, response);
    const isControl = path === '/sandbox/control' || path.startsWith('/sandbox/control/');
    const found = isControl ? undefined : router.find(method, path);
    if (!isControl && !found && !/^\/(v\d|sandbox)\//.test(path) && next) return next();

    const query = Object.fromEntries(new URLSearchParams(search));
    const read = await readBody(request);
    if (read instanceof Answer) return send(response, read);
    if (isControl)
      return send(response, control({ method, path, body: read, state, reset: () => sessions.reset(state.id) }));

    const forced = takeForced(state, method, path);
    if (forced?.delay) await new Promise((done) => setTimeout(done, forced.delay));
    const isForced = forced !== undefined && (forced.status !== undefined || forced.body !== undefined);
    const call = { query, params: found?.params ?? {}, body: read, headers: request.headers, state };
    const own = isForced && !forced.done ? undefined : await answerOf(found, call);
    const given =
      own && !isForced
        ? own
        : answer(
            forced?.status ?? 200,
            forced?.body ?? (forced?.status === 204 ? undefined : { detail: 'Erro forçado pelo teste' }),
          );

    const kept = {
      method,
      path,
      query,
      headers: request.headers,
      body: shown(read),
      status: given.status,
      at: new Date().toISOString(),
    };
    state.requests.push(kept);
    if (state.requests.length > mostRequestsKept) state.requests.shift();
    if (forced?.lost) {
      // Browsers ask once more, by themselves, when a connection ends before an answer has begun.
      response.writeHead(200, { 'Content-Length': 1 }).flushHeaders();
      return void setTimeout(() => request.socket.destroy(), 20);
    }
    return send(response, given);
  }

  /** A browser is known by its cookie, any other client by its token; those with neither share one session. */
  function sessionOf(request: IncomingMessage, response: ServerResponse): State {
    const cookie = /(?:^|;\s*)sandbox=(\w{1,64})/.exec(request.headers.cookie ?? '')?.[1];
    if (cookie) return sessions.get(cookie);
    const token = bearerOf(request.headers.authorization);
    if (token) return sessions.get(token.sid);
    if (!request.headers['sec-fetch-mode'] && !request.url?.startsWith('/sandbox/')) return sessions.get('shared');
    const state = sessions.create();
    response.setHeader('Set-Cookie', `sandbox=${state.id}; Path=/; HttpOnly; SameSite=Lax`);
    return state;
  }
}

const bearerOf = (header = '') => readToken(header.replace(/^Bearer /, ''));

async function answerOf(found: Found | undefined, call: Call): Promise<Answer> {
  if (!found) return answer(404, { statusCode: 404, message: 'Resource not found' });
  const { kind, handle } = found.route;
  // The demo builds send an empty key: it only has to be there.
  if (kind !== 'open' && call.headers['ocp-apim-subscription-key'] === undefined) {
    return answer(401, { statusCode: 401, message: 'Access denied due to missing subscription key.' });
  }
  const wanted = tokenOf[kind];
  if (wanted) {
    const token = bearerOf(call.headers.authorization);
    if (token?.kind !== wanted || call.state.isExpired(token)) return unauthorized;
    const signedIn = byPersonCode(call.state, token.sub);
    if (!signedIn) return unauthorized;
    Object.assign(call, { signedIn, account: signedIn.account } satisfies Omit<LoginCall, keyof Call>);
    if (wanted === 'access') {
      const member = byCardNumber(call.state, token.data.cdUsuario);
      if (!member) return unauthorized;
      (call as MemberCall).member = member;
    }
  }
  const body = await handle(call);
  if (body instanceof Answer) return body;
  return body === undefined || body === null ? answer(204) : answer(200, body);
}

/** A form as the list of requests shows it: a file by its name, type and size. */
const shown = (body: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(body).map(([name, value]) => [name, Array.isArray(value) ? value.map(told) : told(value)]),
  );

const told = (value: unknown) =>
  value instanceof File ? { name: value.name, type: value.type, size: value.size } : value;

function takeForced(state: State, method: string, path: string): ForcedAnswer | undefined {
  const forced = state.forced.find(
    (entry) =>
      (!entry.method || entry.method.toUpperCase() === method) &&
      (entry.path.endsWith('*') ? path.startsWith(entry.path.slice(0, -1)) : entry.path === path),
  );
  if (forced?.times !== undefined && --forced.times <= 0) state.forced.splice(state.forced.indexOf(forced), 1);
  return forced;
}

async function readBody(request: IncomingMessage): Promise<Record<string, unknown> | Answer> {
  const pieces: Buffer[] = [];
  let size = 0;
  for await (const piece of request as AsyncIterable<Buffer>) {
    size += piece.length;
    if (size <= largestBody) pieces.push(piece);
  }
  if (size > largestBody) return answer(413, { detail: 'O conteúdo enviado é grande demais.' });
  if (size === 0) return {};
  const bytes = Buffer.concat(pieces);
  const type = request.headers['content-type'] ?? '';
  try {
    if (/^(multipart\/form-data|application\/x-www-form-urlencoded)/.test(type)) {
      const form = await new Response(bytes, { headers: { 'Content-Type': type } }).formData();
      const fields: Record<string, unknown> = {};
      // A name that comes several times gives a list.
      for (const [name, value] of form as unknown as Iterable<[string, unknown]>) {
        fields[name] = name in fields ? [fields[name], value].flat() : value;
      }
      return fields;
    }
    const body: unknown = JSON.parse(bytes.toString());
    return typeof body === 'object' && body !== null ? (body as Record<string, unknown>) : { value: body };
  } catch {
    return answer(400, { detail: 'O conteúdo enviado não pôde ser lido.' });
  }
}

/** Only pages of this machine may read the answers: the app's own server in development, and emulators. */
function allowOtherOrigins(request: IncomingMessage, response: ServerResponse) {
  const { origin } = request.headers;
  if (!origin || !/^https?:\/\/(localhost|127\.0\.0\.1|10\.0\.2\.2|\[::1\])(:\d+)?$/.test(origin)) return;
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Access-Control-Allow-Credentials', 'true');
  response.setHeader('Vary', 'Origin');
  if (request.method !== 'OPTIONS') return;
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
  response.setHeader('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '');
  response.setHeader('Access-Control-Max-Age', '600');
}

function send(response: ServerResponse, { status, body, headers }: Answer) {
  const [type, content] =
    body === undefined || status === 204
      ? [undefined, undefined]
      : typeof body === 'string'
        ? ['text/plain; charset=utf-8', body]
        : body instanceof Uint8Array
          ? ['application/pdf', body]
          : ['application/json; charset=utf-8', JSON.stringify(body)];
  response.writeHead(status, { 'Cache-Control': 'no-store', ...(type && { 'Content-Type': type }), ...headers });
  response.end(content);
}
