import { reasonIn, refusalIn } from '@/core/http';

interface Refusal {
  response: { body?: unknown };
  /** Shown when the back end gives no reason that is meant for members. */
  genericMessage: string;
}

const isTechnical = (text: string) => ['</', 'server', 'clique aqui'].some((sign) => text.includes(sign));

/** Why the back end refused, in its own words: they stand inside a JSON text. */
export function errorApiTreatment({ response, genericMessage }: Refusal): string {
  const refusal = refusalIn(response.body) ?? '';
  const reason = reasonIn(refusal);
  const told = reason === undefined ? '' : reason || refusal;
  return told && !isTechnical(told) ? told : genericMessage;
}

/** The first web address in a text. */
export function extractUrlFromString(text: string): string | undefined {
  return /https?:\/\/\S+/.exec(text)?.[0];
}
