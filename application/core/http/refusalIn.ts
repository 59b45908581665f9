/** Why the back end says no, as far as the body of its answer tells: a sentence, or a JSON text for `reasonIn`. */
export function refusalIn(body: unknown): string | undefined {
  const { detail } = (body ?? {}) as { detail?: unknown };
  return typeof detail === 'string' ? detail.trim() || undefined : undefined;
}

/** The reason inside a JSON text, empty when it holds none; nothing when the refusal is no such text. */
export function reasonIn(refusal: string): string | undefined {
  try {
    const told = JSON.parse(refusal) as { error?: { invalidParams?: { reason?: unknown } } };
    const reason = told.error?.invalidParams?.reason;
    return typeof reason === 'string' ? reason : '';
  } catch {
    return undefined;
  }
}
