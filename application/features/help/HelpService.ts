import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export interface FaqUrlResponse {
  url?: string;
}

export class HelpService {
  routes = { getFaqUrl: '/v1/links-flow/faq' };

  /** The page of frequent questions. */
  async getFAQUrl(): Promise<HttpResponse<FaqUrlResponse>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getFaqUrl });
  }
}
