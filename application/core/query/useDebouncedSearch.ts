import { useEffect, useState } from 'react';

/**
 * For a search field. `search` is what the member has typed; `debouncedSearch` follows once they have paused for
 * `delay` milliseconds, and is what the back end is asked for.
 */
export function useDebouncedSearch(delay = 500, initial = '') {
  const [search, setSearch] = useState(initial);
  // iPhones type a curly apostrophe, but the back end's names have straight ones.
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
    /** Empties the search without waiting for a pause. */
    reset: () => {
      setSearch('');
      setDebouncedSearch('');
    },
  };
}
