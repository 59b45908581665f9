export { forgetMemberData } from './forgetMemberData';
export { PersistentReactQueryProvider } from './PersistentReactQueryProvider';
export { queryClient } from './queryClient';
export { QueryKeys } from './QueryKeys';
export { useRequestState } from './useRequestState';
