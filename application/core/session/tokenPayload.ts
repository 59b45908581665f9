export interface JwtPayload {
  data?: { cdPessoa?: string | number; cdUsuario?: string | number };
}

/** Reads a token's content. The signature isn't checked here: that is the back end's task. */
export function readTokenPayload(token: string): JwtPayload {
  const base64 = (token.split('.')[1] ?? '').replace(/-/g, '+').replace(/_/g, '/');
  const bytes = Array.from(atob(base64), (char) => `%${char.charCodeAt(0).toString(16).padStart(2, '0')}`);
  return JSON.parse(decodeURIComponent(bytes.join('')));
}

/** The codes of the person to whom a token was given. A code that the token doesn't name is empty. */
export function readTokenOwner(token: string): { cdPessoa: string; cdUsuario: string } {
  const { cdPessoa = '', cdUsuario = '' } = readTokenPayload(token).data ?? {};
  return { cdPessoa: String(cdPessoa), cdUsuario: String(cdUsuario) };
}
