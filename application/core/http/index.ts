export { AxiosHttpClient } from './AxiosHttpClient';
export { CorvaneApiPlansFactory, CorvaneApiSignedInFactory, CorvaneApiSignedOffFactory } from './factories';
export { failureOf, type Failure } from './failureOf';
export { refreshTokens, type RefreshOutcome } from './refreshTokens';
export { transport } from './transport';
export type { HttpRequest, HttpResponse, UploadProgress } from './types';
