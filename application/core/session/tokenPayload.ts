export interface JwtPayload {
  data?: { cdPessoa?: string | number; cdUsuario?: string | number };
}

/** Reads a token's payload without checking its signature: the back end does that. */
export function readTokenPayload(token: string): JwtPayload {
  const base64 = (token.split('.')[1] ?? '').replace(/-/g, '+').replace(/_/g, '/');
  const bytes = Array.from(atob(base64), (char) => `%${char.charCodeAt(0).toString(16).padStart(2, '0')}`);
  return JSON.parse(decodeURIComponent(bytes.join('')));
}

/** Whom a token was given to; codes that it does not name are empty. */
export function readTokenOwner(token: string): { cdPessoa: string; cdUsuario: string } {
  const { cdPessoa = '', cdUsuario = '' } = readTokenPayload(token).data ?? {};
  return { cdPessoa: String(cdPessoa), cdUsuario: String(cdUsuario) };
}
