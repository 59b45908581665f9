export interface Attempts {
  /** Whom the last counted refusal was about. */
  usuario: string;
  count: number;
}

export const noAttempts: Attempts = { usuario: '', count: 0 };

/** Counts the refusals of one identifier. One that is part of the last, as when it was typed shorter, counts as the same. */
export function countRefusal({ usuario: last, count }: Attempts, usuario: string): Attempts {
  if (last === '') return { usuario, count };
  return last.includes(usuario) ? { usuario: last, count: count + 1 } : { usuario, count: 0 };
}
