import { useEffect, useState } from 'react';

/** What the member types, and the same once they have paused for `delay` milliseconds. */
export function useDebouncedSearch(delay = 500, initial = '') {
  const [search, setSearch] = useState(initial);
  const [debouncedSearch, setDebouncedSearch] = useState(initial);
  useEffect(() => {
    const timer = setTimeout(() => setDebouncedSearch(search), delay);
    return () => clearTimeout(timer);
  }, [search, delay]);
  return { search, setSearch, debouncedSearch };
}
