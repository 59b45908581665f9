export { FlowStorage, FlowStorageConfig, TypeStorage, TypeToken, type TokenArea } from './areas';
export { BeneficiaryOfflineService, saveSelection } from './BeneficiaryOfflineService';
export { convertRealmToObject } from './convertRealmToObject';
export { deleteTokens, saveBeneficiaryTokens, saveLoginToken, type TokenPair } from './tokens';
