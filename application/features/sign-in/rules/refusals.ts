interface Refusal {
  response: { body?: { detail?: unknown } | null };
  /** Shown when the back end gives no reason that is meant for members. */
  genericMessage: string;
}

const isTechnical = (text: string) => ['</', 'server', 'clique aqui'].some((sign) => text.includes(sign));

/** Why the back end refused, in its own words: they stand inside a JSON text. */
export function errorApiTreatment({ response, genericMessage }: Refusal): string {
  const detail = response.body?.detail;
  if (!detail || typeof detail !== 'string') return genericMessage;
  try {
    const told = JSON.parse(detail) as { error?: { invalidParams?: { reason?: unknown } } };
    const reason = told.error?.invalidParams?.reason || detail;
    return typeof reason === 'string' && !isTechnical(reason) ? reason : genericMessage;
  } catch {
    return genericMessage;
  }
}

/** The first web address in a text. */
export function extractUrlFromString(text: string): string | undefined {
  return /https?:\/\/\S+/.exec(text)?.[0];
}
