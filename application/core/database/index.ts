export { createRatedTypes } from './createRatedTypes';
export { getRealm } from './getRealm';
export { newId } from './newId';
export {
  firstAccessStates,
  memberCards,
  onboardingStates,
  RatedTypes,
  type AccountData,
  type Beneficiary,
  type BeneficiaryDetail,
  type BeneficiarySchedule,
  type FirstAccess,
  type Input,
  type Location,
  type Plan,
  type RateApp,
  type Stored,
  type TypeName,
  type UserCard,
  type UserCardOffline,
} from './schema';
export type { Writer } from './types';
