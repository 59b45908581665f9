export function createTurns() {
  let turn = 0;
  const listeners = new Set<() => void>();
  const hold = () => {
    const held = turn;
    return () => held === turn;
  };
  return {
    /** Returns a function that tells, after a wait, whether `next` has not been called since. */
    hold,
    next: () => {
      turn += 1;
      listeners.forEach((tell) => tell());
      return hold();
    },
    onNext: (listener: () => void) => void listeners.add(listener),
  };
}

/** Moves on when somebody signs in or off. What was asked for one account must not reach another. */
export const account = createTurns();
/** Moves on when another person is chosen, and at sign-off. What was asked for one person must not reach another. */
export const person = createTurns();
/** Moves on with each choice of a beneficiary. Only the latest choice counts. */
export const choice = createTurns();
