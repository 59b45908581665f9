import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

import type { ReferralsQueryParams } from './records';

export class MyReferralsService {
  routes = { getReferrals: '/v1/my-referrals/procedures', getProcedureDetails: '/v1/my-referrals/procedure' };

  /** On-going ones or those of the past, by the statuses asked for. */
  getReferrals = (query: ReferralsQueryParams) => this.get(this.routes.getReferrals, query);
  getProcedureDetails = (cdSenha: string | number) => this.get(this.routes.getProcedureDetails, { cdSenha });

  private async get(url: string, params: object): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url, params: { ...params } });
  }
}
