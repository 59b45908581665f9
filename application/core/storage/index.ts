export { FlowStorage, FlowStorageConfig, TypeStorage, TypeToken, type TokenArea } from './areas';
export { BeneficiaryOfflineService, saveSelection } from './BeneficiaryOfflineService';
export { findAgain, isSame as isSameCode, isSameMember, memberKey, personKey, plain as plainCode } from './sameMember';
export { convertRealmToObject } from './convertRealmToObject';
export {
  deleteTokens,
  endRefusedSession,
  readToken,
  saveBeneficiaryTokens,
  saveLoginToken,
  saveRenewedTokens,
  type RenewedTokens,
} from './tokens';
export { useWalkthrough } from './useWalkthrough';
