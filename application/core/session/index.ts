export { AuthContextProvider, useAuth } from './AuthContext';
export {
  cancellationDateOf,
  endedOn,
  holderOf,
  useCanceledContract,
  useIsWithoutRights,
  useSuspendedContract,
} from './contract';
export { finishFirstAccess } from './firstAccess';
export { UserCardOfflineContextProvider, useUserCardOffline } from './offlineCard';
export { connectSession } from './outside';
export type { PushContact, ServicesMenu } from './outside';
export { createMemberStore } from './memberStore';
export { keepActiveCard } from './selection';
export { preparePlans } from './plans';
export { getTypePlan } from './planType';
export { storeFreshSignIn } from './signIn';
export { session } from './store';
export { type JwtPayload, readTokenOwner, readTokenPayload } from './tokenPayload';
export { account, person } from './turns';
export type { AuthContext, SessionState } from './types';
export { nameInFamily } from './nameInFamily';
export { useIsAccountLogged } from './useIsAccountLogged';
export { useIsSideBarPending } from './useIsSideBarPending';
export { useSelection } from './useSelection';
export { useSideBar } from './useSideBar';
