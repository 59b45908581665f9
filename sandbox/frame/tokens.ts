import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { performance } from 'node:perf_hooks';

export type TokenKind = 'login' | 'access' | 'refresh' | 'firstAccess' | 'firstAccessRefresh';

export interface Claims {
  kind: TokenKind;
  /** The person whom the token was given to, as the app reads it. */
  data: { cdPessoa: string | number; cdUsuario: string; nmUsuario: string };
  /** The person who signed in. */
  sub: string;
  /** The session in which it was given: what a client without cookies is known by. */
  sid: string;
  /** When it was given, in milliseconds. */
  at: number;
  jti: string;
}

// Fixed, so that a signed-in app stays signed in when the sandbox restarts.
const key = process.env.SANDBOX_TOKEN_KEY ?? 'sandbox';

/** Finer than a millisecond, so that a token given right after the others expired counts. */
export const now = () => performance.timeOrigin + performance.now();

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const signature = (content: string) => createHmac('sha256', key).update(content).digest();

export function giveToken(claims: Omit<Claims, 'at' | 'jti'>): string {
  const payload = { ...claims, at: now(), jti: randomBytes(8).toString('hex') };
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(payload)}`;
  return `${content}.${signature(content).toString('base64url')}`;
}

export function readToken(token: string): Claims | undefined {
  const [header, payload, signed, ...rest] = token.split('.');
  if (!header || !payload || !signed || rest.length > 0) return undefined;
  const given = Buffer.from(signed, 'base64url');
  const wanted = signature(`${header}.${payload}`);
  if (given.length !== wanted.length || !timingSafeEqual(given, wanted)) return undefined;
  try {
    return JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims;
  } catch {
    return undefined;
  }
}
