import { FlowStorage, TypeToken } from '@/core/storage';

import { AxiosHttpClient } from './AxiosHttpClient';

/** For calls of the selected beneficiary. */
export const CorvaneApiSignedInFactory = () => new AxiosHttpClient(FlowStorage.GLOBAL, TypeToken.ACCESS_TOKEN);
/** For calls without a member, or with a token of their own among the headers. */
export const CorvaneApiSignedOffFactory = () => new AxiosHttpClient(FlowStorage.GLOBAL);
/** For the signed-in account's plans and beneficiaries. */
export const CorvaneApiPlansFactory = () => new AxiosHttpClient(FlowStorage.GLOBAL, TypeToken.TOKEN);
