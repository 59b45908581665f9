export { AuthService, type RefreshTokenResponse, type SignInRequest, type SignInResponse } from './AuthService';
export { BeneficiaryHttpService, contactListsAnswer, type BeneficiaryTokenResponse } from './BeneficiaryHttpService';
export {
  ChangeDataService,
  type AddressRecord,
  type ContactsRecord,
  type SaveAddressRequest,
} from './ChangeDataService';
export { default as companyPlanCode } from './companyPlanCode';
export { contactsChanged, contactsQuery } from './contactsQuery';
export { HomeScreenService } from './HomeScreenService';
export { judgeContacts, judgeRecord, type ContactVerdict } from './judgeContacts';
