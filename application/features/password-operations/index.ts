// What the profile needs of the change of password, apart from its screens: those are loaded when they are opened.
export { ChangePasswordScreens } from './ChangePasswordScreens';
export { ChangePasswordService, type RecoveryIdentity } from './ChangePasswordService';
export { detailOf, isUnconfirmed, useUnconfirmed, type Refusal } from './refusals';
export { useMyProfile } from './useMyProfile';
