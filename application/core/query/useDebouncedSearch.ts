import { useEffect, useState } from 'react';

/** What the member types, and what to ask the back end for once they have paused for `delay` milliseconds. */
export function useDebouncedSearch(delay = 500, initial = '') {
  const [search, setSearch] = useState(initial);
  // iPhones type an apostrophe that no name there has.
  const wanted = search.replace(/[‘’]/g, "'");
  const [debouncedSearch, setDebouncedSearch] = useState(wanted);
  useEffect(() => {
    const timer = setTimeout(() => setDebouncedSearch(wanted), delay);
    return () => clearTimeout(timer);
  }, [wanted, delay]);
  return {
    search,
    setSearch,
    debouncedSearch,
    isSettling: wanted !== debouncedSearch,
    /** Begins anew at once: there is nothing to wait for. */
    reset: () => {
      setSearch('');
      setDebouncedSearch('');
    },
  };
}
