import { reasonIn, refusalIn, wordsIn } from '@/core/http';

interface Refusal {
  response: { body?: unknown };
  /** Shown when the back end gives no reason that is meant for members. */
  genericMessage: string;
}

/** Why the back end refused, in its own words: they stand inside a JSON text. */
export function errorApiTreatment({ response, genericMessage }: Refusal): string {
  const reason = reasonIn(refusalIn(response.body) ?? '');
  // Markup stands here in texts that lead to other pages.
  const isTold = reason !== undefined && !reason.includes('</');
  return (isTold && wordsIn(response.body)) || genericMessage;
}

/** The first web address in a text. */
export function extractUrlFromString(text: string): string | undefined {
  return /https?:\/\/\S+/.exec(text)?.[0];
}
