import { AlphabeticalFilter } from './AlphabeticalFilter';
import { BottomDrawerFilter } from './BottomDrawerFilter';
import { ChoiceDrawer } from './ChoiceDrawer';
import { CurrentLocation } from './CurrentLocation';
import { FiltersButton } from './FiltersButton';
import { ChangeDateButton, SearchFilterActions, SearchFilterContainer, SearchFilterContent } from './panel';
import { SearchInput } from './SearchInput';

export { ALPHABET_ARRAY } from './AlphabeticalFilter';

/** The bar above a list: search, filters, initials and place, put together by each screen. */
export const SearchFilter = {
  Container: SearchFilterContainer,
  Content: SearchFilterContent,
  Actions: SearchFilterActions,
  ChangeDateButton,
  FiltersButton,
  SearchInput,
  AlphabeticalFilter,
  CurrentLocation,
  BottomDrawerFilter,
  ChoiceDrawer,
};
