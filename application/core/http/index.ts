export { AxiosHttpClient } from './AxiosHttpClient';
export { CorvaneApiPlansFactory, CorvaneApiSignedInFactory, CorvaneApiSignedOffFactory } from './factories';
export { failureOf } from './failureOf';
export { fetchFile } from './fetchFile';
export { formOf } from './formOf';
export { refreshTokens } from './refreshTokens';
export { transport } from './transport';
export type { HttpRequest, HttpResponse, UploadProgress } from './types';
