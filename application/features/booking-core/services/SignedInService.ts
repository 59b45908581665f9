import { CorvaneApiSignedInFactory, type HttpRequest } from '@/core/http';
import { returnCdPontoEntrada } from '@/core/vocabulary';

export type Params = Record<string, unknown>;

/**
 * What all services of booking have in common. Parameters that are undefined are left out, but empty texts are sent.
 */
export abstract class SignedInService {
  protected get(url: string, params?: Params, signal?: AbortSignal) {
    return CorvaneApiSignedInFactory().request({ method: 'get', url, params, signal });
  }

  protected getByChannel(url: string, params: Params, signal?: AbortSignal) {
    return this.get(url, { ...params, entryPointCode: returnCdPontoEntrada() }, signal);
  }

  /** A search whose parameters are sent in the body. */
  protected search(url: string, body: Params) {
    return CorvaneApiSignedInFactory().request({ method: 'post', url, body });
  }

  protected change(url: string, body: Params, method: HttpRequest['method'] = 'post') {
    return CorvaneApiSignedInFactory().request({ method, url, body, once: true });
  }
}
