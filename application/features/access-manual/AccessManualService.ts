import { CorvaneApiSignedInFactory, CorvaneApiSignedOffFactory, type HttpResponse } from '@/core/http';

export interface ManualLinkResponse {
  url: string;
}

export class AccessManualService {
  routes = {
    signedOff: '/v1/links-flow/general-user-manual-orvik',
    logged: '/v1/links-flow/logged-user-manual-orvik',
  };

  async getManualLinkSignedOff(): Promise<HttpResponse<ManualLinkResponse>> {
    return CorvaneApiSignedOffFactory().request({ method: 'get', url: this.routes.signedOff });
  }

  async getManualLinkLogged(): Promise<HttpResponse<ManualLinkResponse>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.logged });
  }
}
