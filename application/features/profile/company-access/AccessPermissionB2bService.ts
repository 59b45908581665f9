import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

/** A member's consent that the company which pays the plan may see their data. */
export class AccessPermissionB2bService {
  routes = {
    statusFlag: '/v1/company-authorization/status-flag',
    enable: '/v1/company-authorization/enable',
  };

  getStatusFlag(params: { userCode: string }): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.statusFlag, params });
  }

  enable(body: { userCode: string; enable: boolean }): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.enable, body, once: true });
  }
}
