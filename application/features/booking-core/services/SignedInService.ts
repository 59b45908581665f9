import { CorvaneApiSignedInFactory, type HttpRequest } from '@/core/http';
import { returnCdPontoEntrada } from '@/core/vocabulary';

export type Params = Record<string, unknown>;

/** What the services of booking share. A parameter without a value is not sent; an empty text is. */
export abstract class SignedInService {
  protected get(url: string, params?: Params, signal?: AbortSignal) {
    return CorvaneApiSignedInFactory().request({ method: 'get', url, params, signal });
  }

  protected getByChannel(url: string, params: Params, signal?: AbortSignal) {
    return this.get(url, { ...params, entryPointCode: returnCdPontoEntrada() }, signal);
  }

  /** A search that needs a body. */
  protected search(url: string, body: Params) {
    return CorvaneApiSignedInFactory().request({ method: 'post', url, body });
  }

  protected change(url: string, body: Params, method: HttpRequest['method'] = 'post') {
    return CorvaneApiSignedInFactory().request({ method, url, body, once: true });
  }
}
