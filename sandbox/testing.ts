// A sandbox of their own for the tests, and browsers that ask it.
import { createServer, request as send, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { createSandbox } from './server';

interface Options {
  token?: string;
  body?: unknown;
  withoutKey?: boolean;
}

interface Reply {
  status: number;
  // The tests read whatever the back end says.
  body: any; // oxlint-disable-line typescript/no-explicit-any
}

let server: Server;

export async function start() {
  server = createServer(createSandbox());
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
}
export const stop = () => new Promise((done) => server.close(done));

/** A browser, which keeps its cookie. */
export function browser() {
  let cookie = '';
  const ask = (method: string, path: string, { token, body, withoutKey }: Options = {}) =>
    new Promise<Reply>((done, fail) => {
      const content = typeof body === 'string' ? body : JSON.stringify(body);
      const asked = send(
        {
          port: (server.address() as AddressInfo).port,
          agent: false,
          method,
          path,
          headers: {
            ...(!withoutKey && { 'Ocp-Apim-Subscription-Key': 'key' }),
            'Sec-Fetch-Mode': 'cors',
            ...(content !== undefined && {
              'Content-Type': 'application/json',
              'Content-Length': Buffer.byteLength(content),
            }),
            ...(token && { Authorization: `Bearer ${token}` }),
            ...(cookie && { Cookie: cookie }),
          },
        },
        (answer) => {
          cookie = answer.headers['set-cookie']?.[0]?.split(';')[0] ?? cookie;
          const pieces: Buffer[] = [];
          answer.on('data', (piece: Buffer) => pieces.push(piece));
          answer.on('error', fail);
          answer.on('end', () => {
            const text = Buffer.concat(pieces).toString();
            done({
              status: answer.statusCode ?? 0,
              body: /json/.test(answer.headers['content-type'] ?? '') ? JSON.parse(text) : text,
            });
          });
        },
      );
      asked.on('error', fail);
      asked.end(content);
    });
  const signIn = async (usuario: string, senha = 'Demo1!') =>
    (await ask('POST', '/v1/entry-flow/auth/signin', { body: { identificador: '3', usuario, senha } })).body
      .login_token as string;
  const choose = async (login: string, plan = 0, person = 0) => {
    const { planos } = (await ask('GET', '/v3/entry-flow/beneficiary/plans', { token: login })).body;
    const path = `/v3/entry-flow/beneficiary/beneficiaries?nuContrato=${planos[plan].nuContrato}`;
    const { beneficiarios } = (await ask('GET', path, { token: login })).body;
    return (await ask('POST', '/v1/entry-flow/beneficiary', { token: login, body: beneficiarios[person] })).body;
  };
  return { ask, signIn, choose };
}
