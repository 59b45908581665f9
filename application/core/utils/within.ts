/** Returns the result of `work`, or undefined if it takes longer than so many milliseconds. The work itself goes on. */
export async function within<Result>(milliseconds: number, work: Promise<Result>): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<undefined>((done) => (timer = setTimeout(done, milliseconds, undefined)));
  return Promise.race([work, late]).finally(() => clearTimeout(timer));
}

/**
 * For a side question, without whose answer the member goes on: it holds them for ten seconds at most, and a failure
 * counts as no answer.
 */
export const aside = async <Answer>(asked?: Promise<Answer>, patience = 10_000): Promise<Answer | undefined> =>
  asked &&
  within(
    patience,
    asked.catch(() => undefined),
  );
