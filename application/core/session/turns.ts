export function createTurns() {
  let turn = 0;
  const listeners = new Set<() => void>();
  const hold = () => {
    const held = turn;
    return () => held === turn;
  };
  return {
    /** Gives a test for use after a wait: has nobody taken the next turn since? */
    hold,
    next: () => {
      turn += 1;
      listeners.forEach((tell) => tell());
      return hold();
    },
    onNext: (listener: () => void) => void listeners.add(listener),
  };
}

/** Who has signed in: the plans and people of one account must not reach the next. */
export const account = createTurns();
/** Whom the session belongs to: what was asked for one person must not reach the next. */
export const person = createTurns();
/** The member's choices of a beneficiary: only the latest counts. */
export const choice = createTurns();
