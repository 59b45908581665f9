export { forgetMemberData } from './forgetMemberData';
export { PersistentReactQueryProvider } from './PersistentReactQueryProvider';
export { queryClient } from './queryClient';
export { QueryKeys } from './QueryKeys';
export { useDebouncedSearch } from './useDebouncedSearch';
export { usePagedList, type Page } from './usePagedList';
export { done, refused, unexpected, useRequests, type Outcomes } from './useRequests';
export { useRequestState } from './useRequestState';
export { useSingleMutation } from './useSingleMutation';
