import { useMemo, useState } from 'react';

import { normalizeString, searchFor } from '@/core/utils';
import { useFoundCount } from '@/design-system';

export interface Neighborhood {
  district: string;
  city?: string;
}

const keyOf = ({ district, city = '' }: Neighborhood) => `${district}/${city}`;

/** Which neighbourhoods of a list the member wants: all of them, until they say otherwise. A search only hides. */
export function useNeighborhoodChoice<One extends Neighborhood>(list: readonly One[]) {
  const known = useMemo(() => new Map(list.map((one) => [keyOf(one), one])), [list]);
  const [keys, setKeys] = useState<readonly string[]>();
  const [search, setSearch] = useState('');

  // If another list comes, what was ticked in the former one only counts if the new list contains it.
  const all = [...known.keys()];
  const kept = keys?.filter((key) => known.has(key));
  const chosen = keys?.length && !kept?.length ? all : (kept ?? all);
  const isChosen = new Set(chosen);
  const shown = useMemo(() => {
    const fits = searchFor(search);
    return list.filter(({ district }) => fits(normalizeString(district)));
  }, [list, search]);
  useFoundCount(shown.length, search.trim());
  return {
    /** In the order in which they were ticked. */
    selected: chosen.map((key) => known.get(key)!),
    isAll: chosen.length === all.length,
    toggleAll: () => setKeys(chosen.length === all.length ? [] : all),
    isSelected: (one: One) => isChosen.has(keyOf(one)),
    /** Says whether it is ticked now. */
    toggle(one: One): boolean {
      const key = keyOf(one);
      const isNew = !isChosen.has(key);
      setKeys(isNew ? [...chosen, key] : chosen.filter((other) => other !== key));
      return isNew;
    },
    shown,
    search,
    setSearch,
    hasSearch: search !== '',
  };
}
export type NeighborhoodChoice<One extends Neighborhood> = ReturnType<typeof useNeighborhoodChoice<One>>;
