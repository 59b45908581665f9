import { t } from '@/core/translations';
import { SearchFilter } from '@/design-system';

import type { Neighborhood, NeighborhoodChoice } from './useNeighborhoodChoice';

/** Narrows the list; stands above it. */
export function NeighborhoodSearch<One extends Neighborhood>({ choice }: { choice: NeighborhoodChoice<One> }) {
  return (
    <SearchFilter.Container>
      <SearchFilter.SearchInput
        placeholder={t('SCHEDULE.SEARCH_NEIGHBORHOOD')}
        value={choice.search}
        onChangeText={choice.setSearch}
      />
    </SearchFilter.Container>
  );
}
