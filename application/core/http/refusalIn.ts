/**
 * The reason why the back end refuses something, if the body of its answer names one: a sentence, or a JSON text that
 * `reasonIn` can read. Members read it by `wordsIn`.
 */
export function refusalIn(body: unknown): string | undefined {
  const { detail } = (body ?? {}) as { detail?: unknown };
  return typeof detail === 'string' ? detail.trim() || undefined : undefined;
}

/** Whether a good answer has no data, but only says why. A sentence beside data is no refusal. */
export const hasOnlyReason = (body: unknown): boolean =>
  refusalIn(body) !== undefined && Object.keys(body as object).length === 1;

interface Told {
  error?: { invalidParams?: { reason?: unknown } };
}

function toldIn(refusal: string): Told | undefined {
  try {
    return (JSON.parse(refusal) as Told | null) ?? undefined;
  } catch {
    return undefined;
  }
}

/**
 * The reason inside a refusal that is a JSON text. Empty if that text has no reason; undefined if the refusal is no
 * JSON text.
 */
export function reasonIn(refusal: string): string | undefined {
  const told = toldIn(refusal);
  const reason = told?.error?.invalidParams?.reason;
  return told && (typeof reason === 'string' ? reason : '');
}

/** Whether a body is the back end's own form of a refusal. A plain sentence may also say that something worked. */
export const tellsError = (body: unknown): boolean => Boolean(toldIn(refusalIn(body) ?? '')?.error);

/** Signs of a text that is meant for programs, or for a page: markup, records, names of faults. */
const technical = /<\/?[a-z]|[{}]|server|clique aqui|exception|\bORA-\d|\bnull\b|undefined/i;

/** Some reasons are written for a page. Their words are meant for members all the same. */
const withoutMarkup = (text: string) =>
  text.replace(/<(br|\/p)\s*\/?>/gi, '\n').replace(/<\/?(b|strong|i|em|u|p|span|font)(\s[^>]*)?>/gi, '');

/** What a refusal says to the member. Nothing if it has no words for them. */
export function wordsIn(body: unknown): string | undefined {
  const refusal = refusalIn(body) ?? '';
  const words = withoutMarkup(reasonIn(refusal) ?? refusal).trim();
  return words && !technical.test(words) ? words : undefined;
}
