import { FlowStorage, TypeToken } from '@/core/storage';

import { AxiosHttpClient } from './AxiosHttpClient';

/** For requests about the chosen beneficiary, with their token. */
export const CorvaneApiSignedInFactory = () => new AxiosHttpClient(FlowStorage.GLOBAL, TypeToken.ACCESS_TOKEN);
/** For requests without a token, or with one that the caller puts into the headers. */
export const CorvaneApiSignedOffFactory = () => new AxiosHttpClient(FlowStorage.GLOBAL);
/** For requests about the plans and people of the account, with the login token. */
export const CorvaneApiPlansFactory = () => new AxiosHttpClient(FlowStorage.GLOBAL, TypeToken.TOKEN);
