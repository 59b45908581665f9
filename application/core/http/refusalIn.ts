/**
 * The reason why the back end refuses something, if the body of its answer names one: a sentence, or a JSON text that
 * `reasonIn` can read.
 */
export function refusalIn(body: unknown): string | undefined {
  const { detail } = (body ?? {}) as { detail?: unknown };
  return typeof detail === 'string' ? detail.trim() || undefined : undefined;
}

/**
 * The reason inside a refusal that is a JSON text. Empty if that text has no reason; undefined if the refusal is no
 * JSON text.
 */
export function reasonIn(refusal: string): string | undefined {
  try {
    const told = JSON.parse(refusal) as { error?: { invalidParams?: { reason?: unknown } } };
    const reason = told.error?.invalidParams?.reason;
    return typeof reason === 'string' ? reason : '';
  } catch {
    return undefined;
  }
}
