const MASK = '********';

/**
 * Names of fields, headers and parameters whose value nobody may read. An address may open a member's document for
 * anybody; the last five are what the regional operator and the partners open a member's papers by.
 */
const secret =
  /senha|cdAcesso|passw|token|secret|authorization|cookie|subscription-key|api-?key|^url|link$|^(userCode|username|birthDate|contrato|carteirinha)$/i;
const signedToken = /\beyJ[\w-]+\.[\w-]+(\.[\w-]*)?/g;
const bearer = /\b(Bearer|Basic) +[^\s"',;]+/gi;
/** "name=value" and `"name": "value"` inside a longer text, as in an address. */
const assigned =
  /((?<![\w.-])[\w.-]*(?:senha|passw|token|secret|api-?key)[\w.-]*(?:\\?"|%22)?\s*(?:[=:]|%3D|%3A)\s*\\?"?)[^\s"&,;}]+/gi;

const maskText = (text: string) =>
  text.replace(bearer, `$1 ${MASK}`).replace(signedToken, MASK).replace(assigned, `$1${MASK}`);

function mask(value: unknown): unknown {
  if (typeof value === 'string') return maskText(value);
  if (Array.isArray(value)) return value.map(mask);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => {
      // Whether there is a password is no secret.
      const isOpen = !secret.test(name) || typeof inner === 'boolean' || inner === null;
      return [name, isOpen ? mask(inner) : MASK];
    }),
  );
}

/** Leaves of a plain link only the host. */
export const maskedLink = (address: string) => address.replace(/^(https?:\/\/[^/?#]+).*/i, `$1/${MASK}`);

function fieldsOf(form: FormData): object {
  const parts =
    '_parts' in form ? (form._parts as [string, unknown][]) : [...(form as unknown as Iterable<[string, unknown]>)];
  return Object.fromEntries(
    parts.map(([name, value]) => [name, typeof value === 'object' ? (value as { name?: string } | null)?.name : value]),
  );
}

function plain(value: unknown): unknown {
  if (value instanceof FormData) return fieldsOf(value);
  if (value instanceof ArrayBuffer) return `${value.byteLength} bytes`;
  if (typeof value === 'string' && /^\s*[[{]/.test(value)) {
    try {
      return JSON.parse(value);
    } catch {
      return value;
    }
  }
  return value;
}

/** A copy without secrets, of anything that is sent or answered; nothing for what cannot be written as JSON. */
export function masked<Value>(value: Value): Value | undefined {
  try {
    const text = JSON.stringify(plain(value));
    return text === undefined ? undefined : (mask(JSON.parse(text)) as Value);
  } catch {
    return undefined;
  }
}
