export { alphabeticComparison } from './alphabeticComparison';
export { AlphabeticalList, type AlphabeticalListProps } from './AlphabeticalList';
export {
  AlphabeticalListWithPagination,
  type AlphabeticalListWithPaginationProps,
} from './AlphabeticalListWithPagination';
export type { ListOption } from './ChoiceList';
export { DEFAULT_CHAR_INDEX } from './DEFAULT_CHAR_INDEX';
export { EmptyState, type EmptyStateProps } from './EmptyState';
export { ErrorState, type ErrorStateProps } from './ErrorState';
export { FeedbackRequestError, type FeedbackRequestErrorProps } from './FeedbackRequestError';
export { Loaded, PageLoading, type LoadedProps } from './Loaded';
export { FullScreen } from './FullScreen';
export { ListWithSearch, type ListWithSearchProps } from './ListWithSearch';
export { ListWithSearchWithPagination, type ListWithSearchWithPaginationProps } from './ListWithSearchWithPagination';
export { LongList, type LongListProps } from './LongList';
export { LongSectionList, type LongSectionListProps, type TitledSection } from './LongSectionList';
export { NameRows } from './NameRows';
export { NextPage } from './NextPage';
export { PartlyFailed } from './PartlyFailed';
export { SearchEmptyState, type SearchEmptyStateProps } from './SearchEmptyState';
export { SelectBox, type SelectBoxProps } from './SelectBox';
export { SelectButton, type SelectButtonProps } from './SelectButton';
export { Skeleton, type SkeletonProps } from './Skeleton';
export { useSelectList } from './useSelectList';
export { useSightFirst } from './useSightFirst';
export { useSteady } from './useSteady';
