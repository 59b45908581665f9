import { useState } from 'react';

export const ALL = 'all';

/** The filter of a list: what counts, and what the member has touched in its drawer without applying it yet. */
export function useExamFilter() {
  const [applied, setApplied] = useState<string>(ALL);
  const [touched, setTouched] = useState<string>(ALL);
  return {
    applied,
    touched,
    touch: setTouched,
    apply: () => setApplied(touched),
    reset: () => {
      setApplied(ALL);
      setTouched(ALL);
    },
  };
}
export type ExamFilter = ReturnType<typeof useExamFilter>;
